import { GeneralInformationSelectors } from '@/backend'
import { UploadIDImageButton } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { RootStore, useRootSelector } from '@/core/state'
import { isSamePerson, scanCard, ScannedCard, type Card } from '@/enrolment'
import { useForm, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { faultOfBirthday, type CardFields } from './fields'
import { linksIn } from './profile'

const profileSelector = GeneralInformationSelectors.userProfileSelector

/** Another number may stand on a new card, but not on another person's. */
function belongsToUser(card: Card, { get }: Form) {
  const number = get('nationalId')
  if (!number || number === card.nationalId) return true
  const dateOfBirth = profileSelector(RootStore.getState())?.dateOfBirth
  return (
    !!dateOfBirth && isSamePerson({ name: get('fullName'), dateOfBirth }, { ...card, name: card.fullName })
  )
}

/** What the card doesn't tell stays as it was known; only the day of issue is that of the card before. */
function fillIn(form: Form, { nationalId, fullName, dateOfBirth, gender, dateOfIssue }: Card) {
  const { get } = form
  const isSameCard = get('nationalId') === nationalId
  const card: CardFields = {
    nationalId: nationalId || get('nationalId'),
    fullName: fullName || get('fullName'),
    dateOfBirth: dateOfBirth || get('dateOfBirth'),
    gender: gender || get('gender'),
    dateOfIssue: dateOfIssue || (isSameCard ? get('dateOfIssue') : ''),
  }
  form.put({ ...card, card })
  const fault = faultOfBirthday(card.dateOfBirth)
  if (fault) form.refuse('dateOfBirth', fault)
}

interface CardScanProps {
  /** The one that was scanned here. */
  card: Card | undefined
  onScanned: (card: Card) => void
}

/** The user's identity card: the one on file until another is scanned. */
export function CardScan({ card, onScanned }: CardScanProps) {
  useLanguage()
  const form = useForm()
  const onFile = linksIn(useRootSelector(profileSelector))
  const pictures = card ? { front: card.front.imagePath, back: card.back.imagePath } : onFile

  async function scan() {
    const scanned = await scanCard('nidScan')
    if (!scanned) return
    if (!belongsToUser(scanned, form)) return globalNavigate(ScreenEnum.NidScreenNotMatch)
    fillIn(form, scanned)
    onScanned(scanned)
  }

  if (!pictures) return <UploadIDImageButton titleDesc={I18n.scanYourNID} onPress={() => void scan()} />
  return <ScannedCard {...pictures} scanAgain={() => void scan()} />
}
