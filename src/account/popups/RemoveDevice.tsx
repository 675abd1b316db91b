/*
 * Asks whether the named device is to be taken off the account. The name comes with the question
 * as input.deviceName and stands in a framed row above the text that tells what follows. Only
 * 'removeDevice' answers, with true; the back button and closing the dialog both run onClose. The
 * removal is left to whoever asked.
 */
import { StyleSheet, View } from 'react-native'

import { cellPhoneSymbolIcon, oneDeviceOneAccountWarnIcon } from '@/assets/image/device'
import { MessageDialog, Picture, Text } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes, Tone } from '@/theme'

export default function RemoveDevice({
  visible,
  input,
  onAnswer,
  onClose,
}: QuestionProps<'PopupRemoveDevice'>) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      picture={oneDeviceOneAccountWarnIcon}
      title={I18n.areYouSureYouWantToRemoveThisDevice}
      answers={[
        { title: I18n.removeDevice, onPress: () => onAnswer(true) },
        { title: I18n.back, onPress: onClose },
      ]}
      onClose={onClose}
    >
      <View style={styles.device}>
        <Picture source={cellPhoneSymbolIcon} size={24} />
        <Text look="name" style={styles.name}>
          {input.deviceName}
        </Text>
      </View>
      <Text look="body" center>
        {I18n.thisAccountWillBeLoggedOutSoYouCanLogInOnAnotherDevice.replace('\n', ' ')}
      </Text>
    </MessageDialog>
  )
}

/**
 * React Native doesn't shrink flex children by default. The flexShrink on name lets a long device
 * name wrap beside the icon instead of running out of the frame.
 */
const styles = StyleSheet.create({
  device: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Regular,
    padding: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Tone.line,
    borderRadius: Sizes.Regular,
  },
  name: { flexShrink: 1 },
})
