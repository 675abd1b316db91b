import { addFields } from '@/forms'

const text = { kind: 'text' } as const
const choice = { kind: 'choice' } as const
// The plainest look of the fields of an application, until each has its own.
addFields({
  mrcPlateNumber: text,
  mrcBrandCar: text,
  mrcModelCodeCar: text,
  duration: { ...choice, as: 'buttons' },
  sumInsured: text,
  premium: text,
})
