/*
 * Registers, on import, how document uploads are drawn: photo fields, and the sections around
 * them. A new claim gets a section for each kind of document, while a submitted claim gets one
 * section with a card for every document wanted again.
 */
import { Card, Stack } from '@/components'
import { labelText } from '@/core/label'
import { addFields, Field } from '@/forms'
import { addSections, type SectionProps } from '@/sections'

import { FirstPhotoWords, photos } from '../photos'

/** The kinds of documents that the app can ask for. */
const kinds = [
  'HospitalDischargePaper',
  'ClinicalReport',
  'SurgeryCertificate',
  'DescriptionDiagnosis',
  'MedicalReport',
  'ListHospitalization',
  'HospitalBill',
  'MedicalCertificate',
  'DiscriptionDiagnosis',
  'OutpatientBill',
  'RelationProof',
  'RelationProofPOA',
  'DriverLicense',
  'VehicleRegistration',
  'PoliceAccidentReport',
  'EmployerCertificate',
].map((kind) => `uploadClaimDocument_${kind}`)

/**
 * The upload field is the group's headline itself; the first field below it only lends its words,
 * and may be absent.
 */
const DocumentSection = ({ group, index }: SectionProps) => (
  <Stack isFirst>
    <Card isForm>
      <FirstPhotoWords value={labelText(group.fields[0]?.params)}>
        <Field id={group.headline.id} index={index} />
      </FirstPhotoWords>
    </Card>
  </Stack>
)

/** What a submitted claim lacks, a card for each document. */
const WantedAgain = ({ group }: SectionProps) => (
  <Stack isFirst>
    {group.fields.map(({ id }, index) => (
      <Card key={id} isForm>
        <Field id={id} index={index} />
      </Card>
    ))}
  </Stack>
)

// Fields and sections are built from the same `kinds`, so a new kind needs adding only there. `CD`
// gets a field but no section of its own.
addFields({ ...Object.fromEntries(kinds.map((id) => [id, photos])), CD: photos })
addSections({
  ...Object.fromEntries(kinds.map((id) => [id, { default: DocumentSection }])),
  headlineFieldNeedUpdate: { default: WantedAgain },
})
