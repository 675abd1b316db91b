/*
 * Builds the tick boxes by which users agree to something, with links inside their sentences. Each
 * row of the table says how its sentence is made, what it opens and whether the tick waits until
 * the documents were read. One factory turns such a row into an input, which splits the sentence
 * into plain words and links.
 */
import { checkGeneralSetting } from '@/backend'
import { Consent, TextLink, wordsOf } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { checkExistedRider } from '@/core/journeyFields'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import type { FieldTable, OwnInputProps } from '@/forms'
import { checkCurrentLanguageIsEnglish, I18n } from '@/i18n'

import { application, currentJourney } from '../journey/state'

/** A sentence; the words in a record lead to what is agreed to. */
type Sentence = (string | { link: string })[]

interface ConsentRow {
  /** In place of the words that came with the field. */
  sentence?: (label: string) => Sentence
  /** Opens what is agreed to. */
  opens?: (id: string) => void
  /** The documents tick the box once they were read. */
  isTickedThere?: boolean
}

/**
 * Called once for each row while the table is built. Calling it during a render would make a new
 * component type each time, and React would mount the field anew.
 */
const inWords = ({ sentence = (label) => [wordsOf(label)], opens, isTickedThere }: ConsentRow) =>
  function ConsentField({ id, label = '', value, onChange, isReadOnly }: OwnInputProps<boolean>) {
    const parts = sentence(label)

    // Taking a tick away is always passed on. Setting it opens the documents, and where the tick
    // is left to them the value stays as it was.
    function tick(isAccepted: boolean) {
      if (!isAccepted || !isTickedThere) onChange(isAccepted)
      if (isAccepted) opens?.(id)
    }

    return (
      <Consent
        name={parts.map((part) => (typeof part === 'string' ? part : part.link)).join('')}
        isAccepted={value}
        onChange={tick}
        isReadOnly={isReadOnly}
      >
        {parts.map((part, index) =>
          typeof part === 'string' ? (
            part
          ) : (
            <TextLink key={index} onPress={() => opens?.(id)}>
              {part.link}
            </TextLink>
          ),
        )}
      </Consent>
    )
  }

/**
 * The field's id goes along, so that the screen knows which consent it was opened for.
 */
function openTerms(fieldId: string) {
  const { carrierProductId = '' } = currentJourney()
  const isHasRider = checkExistedRider(application.list())
  globalNavigate(ScreenEnum.TermsAndConditionsJourney, { carrierProductId, fieldId, isHasRider })
}

/**
 * A function rather than a constant, so that the words are looked up at each render and follow the
 * language.
 */
const termsSentence = (): Sentence => [
  `${I18n.agreeToV3} `,
  { link: I18n.termsAndConditionCheckBox },
  ` ${I18n.contentIncludingButNotLimitedToInsuranceBenefits}`,
]

function illustrationSentence(): Sentence {
  const { StageSpecialProductLife } = GeneralSettingPropertyEnum
  const isLife = checkGeneralSetting(StageSpecialProductLife, currentJourney().currentStage)
  // The name of the document brings its own article.
  const agreed = isLife ? I18n.agreeToThe : I18n.agreeTo.replace(/ the$/, '')
  return [
    `${agreed} `,
    { link: I18n.theIllustration },
    ` ${I18n.and} `,
    { link: I18n.applicationForm },
    checkCurrentLanguageIsEnglish() ? '' : ' này.',
  ]
}

/** The first words that the label sets off lead to the list. */
function hospitalSentence(label: string): Sentence {
  const words = wordsOf(label)
  const link = wordsOf(/<(\w+)[^>]*>[^<]+<\/\1>/.exec(label)?.[0] ?? '')
  // A label that sets nothing off stays one plain sentence. Splitting by an empty text would cut
  // it into single letters.
  if (!link) return [words]
  const [before = '', ...after] = words.split(link)
  // Should the same words come again later, joining puts them back as plain text, so the first
  // occurrence alone is a link.
  return [before, { link }, after.join(link)]
}

const consent = (row: ConsentRow = {}) => ({ kind: 'tick', Input: inWords(row) }) as const

export const consents: FieldTable = {
  isInformationConfirmed: consent(),
  isAgreeWithPVI: consent(),
  isAgreeTNC: consent({ sentence: termsSentence, opens: openTerms }),
  isAgreeIllustrationAndApplicationForm: consent({
    sentence: illustrationSentence,
    opens: () => globalNavigate(ScreenEnum.IllustrationAndApplicationFormScreen),
    isTickedThere: true,
  }),
  isAgreeWithChubbConsent: consent({ opens: () => globalNavigate(ScreenEnum.ChubbConsentTermsScreen) }),
  isHospitalList: consent({
    sentence: hospitalSentence,
    opens: (fieldId) => globalNavigate(ScreenEnum.ConfirmationHospitalJourney, { fieldId }),
  }),
}
