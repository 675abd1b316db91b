/*
 * Draws an info sign, with words beside it when a title is given, and keeps for itself whether the
 * explanation is open. A press opens a dialog named after the label, which renders the markup of
 * `info`; its OK button closes it again.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { I18n } from '@/i18n'
import { Sizes, Tone } from '@/theme'

import { TooltipModal } from '../dialogs/TooltipModal'
import { HtmlText } from '../HtmlText'
import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'

interface FieldInfoProps {
  /** What is explained. */
  label: string
  /** May hold markup. */
  info: string
  /** Words beside the sign. */
  title?: string
}

/** Opens what explains a field, or something else on the page. */
export function FieldInfo({ label, info, title }: FieldInfoProps) {
  const [isOpen, setOpen] = useState(false)
  // Without a title, or with an empty one, the sign stands alone in its default colour and takes
  // no row style. The label still gives the button its name, so it has to make sense without the
  // words around it.
  return (
    <>
      <Press
        name={`${label.trim()}: ${I18n.learnMore}`}
        onPress={() => setOpen(true)}
        style={title ? styles.link : undefined}
      >
        <Sign name="info" size={16} color={title ? Tone.link : undefined} />
        {title ? <Text look="smallLink">{title}</Text> : null}
      </Press>
      <TooltipModal visible={isOpen} name={label} onOkButton={() => setOpen(false)}>
        <HtmlText look="body" html={info} />
      </TooltipModal>
    </>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Sizes.ExtraLight },
})
