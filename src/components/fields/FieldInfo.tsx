import { useState } from 'react'

import { I18n } from '@/i18n'

import { TooltipModal } from '../dialogs/TooltipModal'
import { HtmlText } from '../HtmlText'
import { Press } from '../Press'
import { Sign } from '../Sign'

interface FieldInfoProps {
  label: string
  /** May hold markup. */
  info: string
}

/** Opens what explains a field. */
export function FieldInfo({ label, info }: FieldInfoProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Press name={`${label.trim()}: ${I18n.learnMore}`} onPress={() => setOpen(true)}>
        <Sign name="info" size={16} />
      </Press>
      <TooltipModal visible={isOpen} name={label} onOkButton={() => setOpen(false)}>
        <HtmlText look="body" html={info} />
      </TooltipModal>
    </>
  )
}
