/*
 * Lists three titles with their texts and a note in HTML, in a dialog with a single button. The
 * link on a completed refund opens it through askUser, and closing it passes no answer, as its
 * type in the questions says.
 */
import { StyleSheet, View } from 'react-native'

import { refundMoneyLogo } from '@/assets/image/refund'
import { HtmlText, MessageDialog, Text } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/** Tells when the money arrives, by the way in which the premium was paid. Only its button closes it. */
export default function PopupRefundGuide({ visible, onClose }: QuestionProps<'PopupRefundGuide'>) {
  useLanguage()
  // Built inside the component so that the words are read at each render. The titles serve as keys
  // below and must differ; the const assertion types each entry as a pair.
  const ways = [
    [I18n.whenWillIReceiveMyRefundAmountStep1Title, I18n.whenWillIReceiveMyRefundAmountStep1Desc],
    [I18n.whenWillIReceiveMyRefundAmountStep2Title, I18n.whenWillIReceiveMyRefundAmountStep2Desc],
    [I18n.whenWillIReceiveMyRefundAmountStep3Title, I18n.whenWillIReceiveMyRefundAmountStep3Desc],
  ] as const
  return (
    <MessageDialog
      visible={visible}
      picture={refundMoneyLogo}
      title={I18n.whenWillIReceiveMyRefundAmount}
      answers={[{ title: I18n.close, onPress: onClose, look: 'second' }]}
    >
      <View style={styles.ways}>
        {ways.map(([way, time]) => (
          <View key={way}>
            <Text look="label">{way}</Text>
            <Text look="note">{time}</Text>
          </View>
        ))}
        <Text look="label">{`*${I18n.noteColon}:`}</Text>
        <HtmlText look="note" html={I18n.whenWillIReceiveMyRefundNote} />
      </View>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({ ways: { alignSelf: 'stretch', gap: Sizes.Regular } })
