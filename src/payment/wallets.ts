/*
 * Describes the wallets in which a bill can be paid by its code, each with its logo, link and
 * illustrated guide. The list is built anew at each call, because its texts and one of its
 * pictures follow the current language; a list kept from before a change of language would show
 * the old one.
 */
import { step1Momo, step1MomoVi } from '@/assets/image/guide-momo'
import { step2Payoo, step3Payoo, step4Payoo } from '@/assets/image/guide-payoo'
import { step2SmartPay, step3SmartPay, step4SmartPay } from '@/assets/image/guide-smart-pay'
import { payooLogo, smartPayLogo } from '@/assets/image/payment-logo'
import type { PictureHandle } from '@/components'
import { inLanguage } from '@/core/language'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'

import type { Step } from './components/guide'

interface Wallet {
  id: string
  logo: PictureHandle
  name: string
  /** Where a bill is paid by its code. */
  deepLink: string
  title: string
  /**
   * The order counts: the code is copied in the first step and pasted in the last.
   */
  steps: readonly { words: Step; picture: PictureHandle }[]
}

/** The wallets that take a payment code, and how. What their own apps say stands in Vietnamese. */
export function walletsWithCode(): readonly Wallet[] {
  // Both wallets begin with this step, as the copying happens in this app. Its picture is the only
  // one here that differs by language; the other steps show the same picture in both.
  const copyCode = {
    words: [I18n.copyPaymentCodeFromTavaro24App],
    picture: inLanguage(step1MomoVi, step1Momo),
  } as const
  // SmartPay is listed before Payoo. Each title and guide belongs to its own wallet, so a new
  // wallet needs its own steps after copyCode.
  return [
    {
      id: 'smartpay',
      logo: smartPayLogo,
      name: 'SmartPay',
      deepLink: '',
      title: I18n.payWithSmartPay,
      steps: [
        copyCode,
        { words: [I18n.accessSmartPayAppAndPress, I18n.insurance], picture: step2SmartPay },
        { words: [I18n.chooseTavaro24ToGoToPaymentScreen, I18n.tavaro24], picture: step3SmartPay },
        {
          words: [I18n.pastePaymentCodeIntoPressToCompletePayment, I18n.numberOfPolicy, I18n.check],
          picture: step4SmartPay,
        },
      ],
    },
    {
      id: 'payoo',
      logo: payooLogo,
      name: 'Payoo',
      deepLink: settings.PAYOO_BILLS,
      title: I18n.payWithPayoo,
      steps: [
        copyCode,
        { words: [I18n.accessPayooAppAndPress, I18n.payBills], picture: step2Payoo },
        {
          words: [I18n.atSelectAtSelectTAVARO24, I18n.service, I18n.supplier, I18n.insurance, 'TAVARO24'],
          picture: step3Payoo,
        },
        {
          words: [I18n.pastePaymentCodeIntoPressToCompletepayment, I18n.noOfPolicy, I18n.continueGuide],
          picture: step4Payoo,
        },
      ],
    },
  ]
}
