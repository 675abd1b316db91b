import { addFields } from '@/forms'

const text = { kind: 'text' } as const
const choice = { kind: 'choice' } as const
const yesOrNo = {
  ...choice,
  options: [
    { id: 'Y', name: 'Yes' },
    { id: 'N', name: 'No' },
  ],
}
// The plainest look of the fields of an application, until each has its own.
addFields({
  questionnaire1: yesOrNo,
  questionnaire2: yesOrNo,
  questionnaire3: yesOrNo,
  mrcPlateNumber: text,
  mrcBrandCar: text,
  mrcModelCodeCar: text,
  duration: { ...choice, as: 'buttons' },
  sumInsured: text,
  premium: text,
})
