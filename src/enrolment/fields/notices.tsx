/*
 * Shows texts of the backend inside the form. Two factories make most of the rows: one puts the
 * text in a box with an icon, the other sets it as plain body text. Both accept a fill function
 * that gets the label and the form and returns the HTML to show; without one the label is shown as
 * it came.
 */
import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { warnInfoIcon } from '@/assets/image/icon'
import { warningCircleIcon } from '@/assets/image/toasts'
import { HtmlText, Notice, Picture, Text, type PictureHandle } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { useFormValue, type FieldRow, type FieldTable, type Form, type OwnInputProps } from '@/forms'
import { bold, fillHtml, I18n } from '@/i18n'

import { isOfOtherWay } from '../vehicles/way'

type Fill = (html: string, form: Form) => string

/** Greets the policy holder by the last word of the name, and puts in what they are to the insured person. */
function greet(html: string, form: Form) {
  const name = String(form.get('policyHolderFullName') ?? '')
  // A text with the name placeholder is finished here, so the relation is read only for texts
  // without it.
  if (html.includes('{policyHolderFullName}')) {
    // "An Thi Lan " is trimmed and split, and "Lan" is taken. Without the trim the last part would
    // be empty.
    return fillHtml(html, { '{policyHolderFullName}': name.trim().split(' ').pop() ?? '' })
  }
  const relation = parseLabel(form.get('policyHolderLanguage'))
  return fillHtml(html, { '{policyHolderLanguage}': labelText(relation, 'sysText') })
}

/**
 * Call this while the table is built, not during a render: each call creates a new component type,
 * and React would remount the field whenever the type changed.
 */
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

/** The time is that of every deadline; only the day comes with the field. */
function deadline(_: string, form: Form) {
  // The label is ignored: the text comes from translations and the stored day alone. With no day,
  // the time and the dash still show.
  const day = bold(String(form.get('expirePaymentDate') ?? ''))
  const before = `${I18n.pleaseCompleteYourPaymentBefore}<br>${bold('23:54')} - ${day}`
  return before + I18n.otherwiseYourProgressWillBeCancelled
}

/**
 * The placeholder has double braces here, unlike those in greet. The value begins with a space, so
 * a missing day leaves just that space.
 */
const tellDeadline: Fill = (html, form) =>
  fillHtml(html, { '{{expirePaymentDate}}': ` ${String(form.get('expirePaymentDate') ?? '')}` })

/** Belongs to one of the ways of telling a vehicle, and is shown with that one. */
const caption: FieldRow = {
  kind: 'notice',
  isHidden: isOfOtherWay,
  Input: ({ label }: OwnInputProps) => <Text look="name">{label}</Text>,
}

/** What the backend only tells. */
export const notices: FieldTable = {
  description: words(greet),
  subDescription: words(),
  policyholdernote: words(),
  beneficiaryCompensationDescription: words(),
  beneficiaryInformationDescription: words(),
  warning: notice(alertOctagonIcon),
  productDescription: words(),
  warningText: notice(warningCircleIcon),
  disclaimer: notice(warnInfoIcon),
  coveredLocationWarning: notice(warningCircleIcon),
  payoutBankWarning: notice(warnInfoIcon),
  tripInformationWarning: notice(alertOctagonIcon),
  checkoutWarning: notice(warnInfoIcon),
  esignWarning: notice(warnInfoIcon, tellDeadline),
  expirePaymentDate: notice(warnInfoIcon, deadline),
  chassisOption: caption,
  plateNumberOption: caption,
  plateOption: caption,
}
