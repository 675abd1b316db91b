/*
 * Shows the appraisal of a car as a tracker. The steps come from progressOf, which is fed with the
 * params of the group's headline and the statuses of the photos. A step may carry a block, whose
 * kind selects the content below it: refused photos, a new premium, an approval or an ending. The
 * buttons in these blocks lead to the screen for that case or back home.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Card, DataRow, HtmlText, Rows, SectionTitle, Text } from '@/components'
import { Tracker } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { globalNavigate, resetToHome, ScreenEnum } from '@/core/navigation'
import { useForm } from '@/forms'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'
import { Sizes, Tone } from '@/theme'

import { useJourney } from '../journey/state'
import { lastDayToPay } from './expiry'
import { photoIds, photoName } from './photos'
import { progressOf, type Appraisal, type ProgressStep } from './progress'

/**
 * Both types are derived from ProgressStep, so each block component gets exactly the fields of its
 * own kind, such as left for photos or title and text for an ending.
 */
type Block = NonNullable<ProgressStep['block']>
type BlockProps<Kind extends Block['kind']> = { block: Extract<Block, { kind: Kind }> }

/**
 * How the params of a photo's entry are read here; either part may be missing or null.
 */
interface PhotoVerdict {
  status?: string | null
  reason?: string | null
}

const useVerdicts = () => {
  const form = useForm()
  // The order is that of photoIds. A photo without an entry is left out, while an entry without
  // params gives an empty verdict with neither status nor reason.
  return photoIds
    .filter((id) => form.entry(id))
    .map((id) => (form.entry(id)?.params ?? {}) as unknown as PhotoVerdict)
}

function PhotosWanted({ block }: BlockProps<'photos'>) {
  // A photo is listed only if it is REVISED and has a reason; returning an empty list makes
  // flatMap drop the others.
  const refused = useVerdicts().flatMap(({ status, reason }, place) =>
    status === 'REVISED' && reason ? [{ place, reason }] : [],
  )
  return (
    <>
      <Text look="name">{I18n.invalidPhotos}</Text>
      {refused.map(({ place, reason }) => (
        <HtmlText
          key={place}
          look="body"
          html={markWords(`• ${photoName(place)}: ${reason}`, [`${photoName(place)}:`])}
        />
      ))}
      <HtmlText
        look="note"
        html={markWords(I18n.youNeedToCompleteThePhotoSubmissionWithin03days, [
          I18n.daysOfReceivingTheApppraisalResults,
        ])}
      />
      <Text look="note" tone="danger">
        {fill(I18n.youHave02TimesToRetakeLeft, { '{n}': block.left })}
      </Text>
      <Button title={I18n.retakePhotos} onPress={() => globalNavigate(ScreenEnum.RetakePhotoFailedScreen)} />
    </>
  )
}

function NewPremium() {
  const { newPremium, newSumInsured } = useJourney()
  // The date comes from the form, not from the journey like the amounts. Where it is missing,
  // lastDayToPay answers an empty string and the sentence names no day.
  const day = lastDayToPay(useForm())
  return (
    <>
      <Text look="body">{I18n.basedOnInsuredPropertyInformationThePremiumIsChanged}</Text>
      <Rows>
        <DataRow label={I18n.newPremium} value={fmtDong(newPremium)} kind="amount" color={Tone.amount} />
        <DataRow
          label={I18n.newSumInsured}
          value={fmtDong(newSumInsured)}
          kind="amount"
          color={Tone.amount}
        />
      </Rows>
      <Text look="note">{fill(I18n.pleaseCompleteThePaymentBefore, { '{dd/mm/yyyy}': day })}</Text>
      <Button
        title={I18n.checkNewPremium}
        onPress={() => globalNavigate(ScreenEnum.ChangePremiumPDCarScreen)}
      />
    </>
  )
}

const Approval = () => (
  <Button title={I18n.continue} onPress={() => globalNavigate(ScreenEnum.PropertyInformationIsVerified)} />
)

/**
 * Title and text are both optional. One exclamation mark at the end of the title is removed before
 * one is added, so "Sorry" and "Sorry!" both show as "Sorry!".
 */
function Ending({ block: { title, text } }: BlockProps<'ending'>) {
  return (
    <>
      {title && <Text look="name">{`${I18n[title].replace(/!$/, '')}!`}</Text>}
      {text && <Text look="body">{I18n[text]}</Text>}
      <Button look="second" title={I18n.chooseAnotherProduct} onPress={resetToHome} />
    </>
  )
}

function Content({ block }: { block: Block }) {
  // After the three cases only an ending is left for default. A further kind of block would fail
  // the type check at Ending until it gets a case.
  switch (block.kind) {
    case 'photos':
      return <PhotosWanted block={block} />
    case 'premium':
      return <NewPremium />
    case 'approval':
      return <Approval />
    default:
      return <Ending block={block} />
  }
}

/** Where the appraisal of the car stands, with the one thing that there is to do. */
export default function ProgressSection({ group: { headline } }: SectionProps) {
  useLanguage()
  const params = (headline.params ?? {}) as { appraisalStatus?: string } & Appraisal
  const photos = useVerdicts().map(({ status }) => status)
  // progressOf expects the appraisal's state as status, while the params hold it as
  // appraisalStatus. It is set after the spread, so it wins over a status among the params.
  const steps = progressOf({ ...params, status: params.appraisalStatus }, photos)
  // A step without a block passes no content, so it doesn't get an empty padded box.
  return (
    <>
      <SectionTitle title={I18n.verifyPropertyProgress} />
      <Card>
        <Tracker
          steps={steps.map(({ title, state, block }) => ({
            title: I18n[title].trim(),
            state,
            content: block && (
              <View style={styles.block}>
                <Content block={block} />
              </View>
            ),
          }))}
        />
      </Card>
    </>
  )
}

const styles = StyleSheet.create({ block: { gap: Sizes.Regular, paddingBottom: Sizes.Medium } })
