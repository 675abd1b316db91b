/*
 * Lets the customer tell a motorbike by its certificate or by its invoice. The way is kept in the
 * form and decides whether the capture of the certificate or the picture of the invoice is shown,
 * with the fields to fill in by hand below. Changing the way and scanning again both empty the
 * vehicle's answers.
 */
import { useState } from 'react'

import { Card, ChoiceGroup, SectionTitle } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { askUser } from '@/core/questions'
import { Field, useForm, useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { divideSection, type SectionProps } from '@/sections'

import { ByHand } from '../components/ByHand'
import { CertificateCapture } from './CertificateCapture'
import { isVehicleTold } from './told'
import { Way, wayIn } from './way'

/** What is known of one vehicle and not of the next. */
const ofOneVehicle = Object.fromEntries(
  [
    ...['mrcBrand', 'mrcModel', 'mrcCc', 'mrcId', 'mrcBrandCar', 'mrcModelCode', 'mrcModelCodeCar'],
    ...['mrcChassisNumber', 'mrcEngineNumber', 'mrcPlateNumber', 'mrcPurchasedDate'],
    ...['mrcBackLink', 'purchaseInvoicePhotoLink', 'mrcOwnerFullName', 'invoiceOwnerFullName'],
  ].map((id) => [id, null]),
)

/** A motorbike, told by its registration certificate or by the invoice of its purchase. */
export default function RegistrationSection({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const form = useForm()
  const way = useFormValue((each) => wayIn(each))
  // Asked at the first render only, so that typing doesn't fold or unfold the fields; from then on
  // setOpen decides.
  const [isOpen, setOpen] = useState(() => isVehicleTold(form))
  const titleOf = (id: string) => getFlowFieldTitle(form.entry(id))
  // The fields to fill in by hand are the second group of the section; without one, none are
  // listed.
  const byHand = divideSection(fields).groups[1]?.fields ?? []

  async function choose(next: string) {
    // Choosing the same way again would otherwise ask and, on a yes, empty the vehicle for
    // nothing.
    if (next === way) return
    // Asked before anything is written, as the change costs the answers given so far. The title
    // names the new way, the text the one that is left.
    const isSure = await askUser('ChangeWayOfTelling', {
      title: fill(I18n.areYouUseMotorBikeService, { '{1}': titleOf(next) }),
      text: fill(I18n.motorBikeServiceWillNotSaved, { '{1}': titleOf(way) }),
    })
    // One put empties the vehicle and sets the new way together. On a no, the form and the shown
    // way stay as they are.
    if (isSure) form.put({ ...ofOneVehicle, inputManually: next })
  }

  return (
    <>
      <SectionTitle title={getFlowFieldTitle(headline)} />
      <Card isForm>
        <ChoiceGroup
          asksFirst
          options={[Way.certificate, Way.invoice].map((id) => ({ id, name: titleOf(id) }))}
          value={way}
          onChange={(next) => void choose(next)}
        />
        {way === Way.invoice ? (
          <Field id="purchaseInvoicePhotoLink" />
        ) : (
          <CertificateCapture
            tellsVehicle
            title={titleOf('scanMRC')}
            onAgain={() => form.put(ofOneVehicle)}
            onDone={() => setOpen(true)}
          />
        )}
        <ByHand title={titleOf('inputManually')} isOpen={isOpen} setOpen={setOpen}>
          {byHand.map(({ id }) => (
            <Field key={id} id={id} />
          ))}
        </ByHand>
      </Card>
    </>
  )
}
