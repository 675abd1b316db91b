import type { TextInputProps } from 'react-native'

import { numberWithCommasDot } from '@/core/amount'
import { LENGTH_OF_PHONE_IMEI_NUMBER } from '@/core/constants'
import { keepNameLetters, validateFullName } from '@/core/names'
import { phoneNumberMaxLen } from '@/core/phone'
import { fitToMask, replaceNumber } from '@/core/text'
import { getMarkOptionsPlatNumber } from '@/core/vehicles'
import type { TextKey } from '@/i18n'

interface TextKind extends Pick<
  TextInputProps,
  'autoCapitalize' | 'autoComplete' | 'autoCorrect' | 'inputMode' | 'maxLength' | 'multiline'
> {
  /** What is kept of a newly typed text; nothing when the text is refused as a whole. */
  keep?: (text: string) => string | undefined
  /** Says why a text was refused. */
  refusal?: TextKey
  /** How what is kept stands in the input. */
  show?: (text: string) => string
}

export const CODE_LENGTH = 6

const digitsOf = (text: string) => text.replace(/\D/g, '')

const plateOf = (vehicle: 'car' | 'motorbike') =>
  ({
    autoCapitalize: 'characters',
    autoCorrect: false,
    keep: (text) => fitToMask(text, getMarkOptionsPlatNumber(vehicle)),
  }) satisfies TextKind

/** How each kind of text is typed. */
export const textKinds = {
  text: { autoCapitalize: 'words', maxLength: 255 },
  sentences: { autoCapitalize: 'sentences', maxLength: 255 },
  letter: { autoCapitalize: 'sentences', multiline: true },
  personName: {
    autoCapitalize: 'words',
    maxLength: 50,
    keep(text) {
      const name = text.normalize('NFC')
      return !name || validateFullName(name) ? replaceNumber(name) : undefined
    },
  },
  companyName: {
    autoCapitalize: 'words',
    maxLength: 255,
    keep: (text) => (!text || validateFullName(text.normalize('NFC')) ? text.normalize('NFC') : undefined),
  },
  fullName: { autoCapitalize: 'words', maxLength: 255, keep: keepNameLetters },
  /** The number of an identity card. Cut here, so that a pasted one may come with blanks. */
  nationalId: { inputMode: 'numeric', keep: (text) => digitsOf(text).slice(0, 12) },
  birthCertificate: {
    autoCapitalize: 'characters',
    autoCorrect: false,
    keep: (text) => text.replace(/[^a-z\d/-]/gi, '').slice(0, 12),
  },
  passport: {
    autoCapitalize: 'characters',
    autoCorrect: false,
    keep: (text) => text.replace(/[^a-z\d]/gi, '').slice(0, 20),
  },
  /** Of a bank. */
  accountNumber: {
    autoCapitalize: 'none',
    autoCorrect: false,
    keep: (text) => text.replace(/[^a-z\d]/gi, '').slice(0, 25),
  },
  carPlate: plateOf('car'),
  motorbikePlate: plateOf('motorbike'),
  /** Of a chassis or an engine. */
  vehicleNumber: {
    autoCapitalize: 'characters',
    autoCorrect: false,
    keep: (text) => text.replace(/[^a-z\d]/gi, '').slice(0, 30),
  },
  imei: { inputMode: 'numeric', keep: (text) => digitsOf(text).slice(0, LENGTH_OF_PHONE_IMEI_NUMBER) },
  taxCode: { inputMode: 'numeric', keep: (text) => digitsOf(text).slice(0, 12) },
  businessName: {
    autoCapitalize: 'words',
    maxLength: 255,
    keep(text) {
      const name = text.normalize('NFC')
      return !name || validateFullName(name) ? name : undefined
    },
    refusal: 'errorInvalidNameOfBusiness',
  },
  email: {
    inputMode: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: 'email',
    maxLength: 255,
  },
  phone: {
    inputMode: 'tel',
    autoComplete: 'tel',
    // Cut here rather than by the input, so that a pasted number may come with blanks.
    keep(text) {
      const number = digitsOf(text)
      return number.slice(0, phoneNumberMaxLen(number))
    },
  },
  oneTimeCode: { inputMode: 'numeric', autoComplete: 'one-time-code', keep: digitsOf },
  digits: { inputMode: 'numeric', keep: digitsOf },
  /** A measure, which may have decimals. */
  figure: { inputMode: 'decimal', maxLength: 255, keep: (text) => text.replace(/[^\d.,]/g, '') },
  /** A large number, in groups. */
  money: {
    inputMode: 'numeric',
    maxLength: 15,
    keep: (text) => digitsOf(text).replace(/^0+(?=\d)/, ''),
    show: numberWithCommasDot,
  },
  /** Codes of agents, friends and promotions. */
  code: { autoCapitalize: 'characters', autoCorrect: false, maxLength: 255 },
} satisfies Record<string, TextKind>

export type TextKindName = keyof typeof textKinds

export const kindOf = (name: TextKindName): TextKind => textKinds[name]
