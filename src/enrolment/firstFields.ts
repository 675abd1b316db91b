import { addFields } from '@/forms'

const text = { kind: 'text' } as const
const day = { kind: 'day' } as const
const tick = { kind: 'tick' } as const
const notice = { kind: 'notice' } as const
const choice = { kind: 'choice' } as const
const yesOrNo = {
  ...choice,
  options: [
    { id: 'Y', name: 'Yes' },
    { id: 'N', name: 'No' },
  ],
}
const gender = {
  ...choice,
  options: [
    { id: 'M', name: 'Male' },
    { id: 'F', name: 'Female' },
  ],
}

// The plainest look of the fields of an application, until each has its own.
addFields({
  description: notice,
  disclaimer: notice,
  policyholdernote: notice,
  policyHolderRelation: choice,
  policyHolderNationalId: text,
  policyHolderNidDateOfIssue: day,
  policyHolderFullName: text,
  policyHolderDateOfBirth: day,
  policyHolderGender: gender,
  policyHolderMobileNumber: text,
  policyHolderEmail: text,
  policyHolderCurrentAddress: text,
  policyHolderProvince: text,
  policyHolderDistrict: text,
  policyHolderAddress: text,
  insuredFullName: text,
  insuredDateOfBirth: day,
  insuredMemberDob: day,
  insuredGender: gender,
  questionnaire1: yesOrNo,
  questionnaire2: yesOrNo,
  questionnaire3: yesOrNo,
  mrcPlateNumber: text,
  mrcBrandCar: text,
  mrcModelCodeCar: text,
  yearOfManufacturer: text,
  mrcNumberOfSeats: text,
  purposeOfUsingVehicle: text,
  pickupOrMinivan: text,
  sumInsured: text,
  premium: text,
  isInformationConfirmed: tick,
  isAgreeTNC: tick,
})
