import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { warnInfoIcon } from '@/assets/image/icon'
import { warningCircleIcon } from '@/assets/image/toasts'
import { HtmlText, Notice, Picture, type PictureHandle } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { useFormValue, type FieldTable, type Form, type OwnInputProps } from '@/forms'
import { fillHtml } from '@/i18n'

type Fill = (html: string, form: Form) => string

/** Greets the policy holder by the last word of the name, and puts in what they are to the insured person. */
function greet(html: string, form: Form) {
  const name = String(form.get('policyHolderFullName') ?? '')
  if (html.includes('{policyHolderFullName}')) {
    return fillHtml(html, { '{policyHolderFullName}': name.trim().split(' ').pop() ?? '' })
  }
  const relation = parseLabel(form.get('policyHolderLanguage'))
  return fillHtml(html, { '{policyHolderLanguage}': labelText(relation, 'sysText') })
}

const notice = (icon: PictureHandle, fill: Fill = (html) => html) => {
  function NoticeField({ label = '' }: OwnInputProps) {
    const html = useFormValue((form) => fill(label, form))
    return (
      <Notice icon={<Picture source={icon} size={18} />}>
        <HtmlText html={html} />
      </Notice>
    )
  }
  return { kind: 'notice', Input: NoticeField } as const
}

const words = (fill: Fill = (html) => html) => {
  function WordsField({ label = '' }: OwnInputProps) {
    const html = useFormValue((form) => fill(label, form))
    return <HtmlText look="body" html={html} />
  }
  return { kind: 'notice', Input: WordsField } as const
}

/** What the backend only tells. */
export const notices: FieldTable = {
  description: words(greet),
  subDescription: words(),
  policyholdernote: words(),
  beneficiaryCompensationDescription: words(),
  beneficiaryInformationDescription: words(),
  warningText: notice(warningCircleIcon),
  disclaimer: notice(warnInfoIcon),
  coveredLocationWarning: notice(warningCircleIcon),
  payoutBankWarning: notice(warnInfoIcon),
  tripInformationWarning: notice(alertOctagonIcon),
  checkoutWarning: notice(warnInfoIcon),
}
