/*
 * Runs the enrolment form through the ways of telling a vehicle, by plate or by chassis and
 * engine. Each test opens a journey with just the fields it needs on the shared application form,
 * changes answers there, and reads back values or the hidden and required state.
 */
import { OfflineSettingService } from '@/backend'

import '../fields'
import { application, keepJourney } from '../journey/state'
import type { JourneyField, JourneyInfo } from '../journey/types'
import { answersFrom, vehicleOn } from './certificate'
import { Way, wayField, wayIn } from './way'

const open = (carrierProductId: string, fields: JourneyField[]) =>
  keepJourney({
    processId: '1',
    applicationStage: 'IDENTITY',
    currentStage: '',
    carrierProductId,
    fields,
  } as JourneyInfo)

const empty = (...ids: string[]): JourneyField[] => ids.map((id) => ({ id, value: null, required: true }))
/**
 * The id repeats after the spread because the first element may be undefined to the type checker,
 * which would leave the id optional.
 */
const forWay = (id: string, dependOn: string): JourneyField => ({ ...empty(id)[0], id, params: { dependOn } })

const VISION = { model: 'VISION', model_code: 'VISION', ccs: [{ cc: 110, cc_code: 'V110' }] }
const motorbikes = [
  { brand: 'Honda', brand_code: 'HONDA', models: [VISION] },
  { brand: 'Yamaha', brand_code: 'YAMAHA', models: [] },
]

beforeEach(() => {
  OfflineSettingService.setRemoteConfig({ motorbikeJson: { _value: JSON.stringify(motorbikes) } })
})

test('numbers just read go where the form waits for them, by whatever name the way came', () => {
  const certificate = { plateNumber: '59C1-24680', chassisNumber: 'RLH1', engineNumber: '' }
  const [plate, both] = [
    { mrcPlateNumber: '59C1-24680' },
    { mrcPlateNumber: '59C1-24680', mrcChassisNumber: 'RLH1' },
  ]
  // XE takes the plate alone although the certificate holds a chassis too; the other two need
  // both.
  for (const [productId, told] of [
    ['XE', plate],
    ['XE_PD', both],
    ['10014', both],
  ] as const) {
    // With null, the way is derived as the plate because mrcPlateNumber is among the fields;
    // plateNumberOption is an alias of plateNumberButton. So all three values must give the same
    // answers.
    for (const value of [null, 'plateNumberButton', 'plateNumberOption']) {
      open(productId, [{ id: wayField(productId), value }, ...empty('mrcPlateNumber', 'mrcChassisNumber')])
      expect(answersFrom(certificate, wayIn(application))).toEqual(told)
    }
  }
  // The empty engine number is left out instead of being written as an empty answer.
  expect(answersFrom(certificate, Way.chassis)).toEqual({ mrcChassisNumber: 'RLH1' })
})

test('what belongs to the other way of telling a vehicle is neither shown nor asked for', () => {
  open('10016', [
    ...empty('inputManually'),
    forWay('mrcPlateNumber', 'plateNumberOption'),
    forWay('mrcEngineNumber', 'chassisNumberButton'),
  ])
  // Both fields came as required, so being required must be the exact opposite of being hidden.
  // That wouldn't hold for the chassis, which may be shown and yet optional.
  const shown = () =>
    ['mrcPlateNumber', 'mrcEngineNumber'].filter((id) => {
      const { isHidden, isRequired } = application.state(id)
      expect(isRequired).toBe(!isHidden)
      return !isHidden
    })
  expect(shown()).toEqual(['mrcPlateNumber'])
  // The alias chassisOption must match the dependOn of the engine number, which is written
  // chassisNumberButton.
  application.put({ inputManually: 'chassisOption' })
  expect(shown()).toEqual(['mrcEngineNumber'])
})

test.each([
  ['10014', true],
  ['XE_PD', true],
  ['XE', false],
])('beside a number plate, %s must have the chassis: %s', (productId, isRequired) => {
  open(productId, [
    { id: wayField(productId), value: 'plateNumberButton' },
    forWay('mrcChassisNumber', 'chassisNumberButton'),
    forWay('mrcEngineNumber', 'chassisNumberButton'),
  ])
  expect(['mrcChassisNumber', 'mrcEngineNumber'].map((id) => application.state(id))).toMatchObject([
    { isHidden: false, isRequired },
    { isHidden: true, isRequired: false },
  ])
})

test('another motorbike leaves nothing of the one before, be it chosen or read', () => {
  const kind = () => ['mrcBrand', 'mrcModel', 'mrcCc', 'mrcId'].map((id) => application.get(id) ?? null)
  open('10016', empty('mrcBrand', 'mrcModel', 'mrcCc', 'mrcId'))
  application.put(vehicleOn({ brand: 'honda', model: 'Vision', capacity: '110' }))
  expect(kind()).toEqual(['HONDA', 'VISION', '110', 'V110'])

  // VISION is listed with 110 only, so 125 finds no capacity and the id V110 must go as well.
  // Answering 110 by hand brings it back.
  application.put(vehicleOn({ brand: 'HONDA', model: 'VISION', capacity: '125' }))
  expect(kind()).toEqual(['HONDA', 'VISION', '', null])
  application.answer('mrcCc', '110')
  expect(kind()).toEqual(['HONDA', 'VISION', '110', 'V110'])
  application.answer('mrcBrand', 'YAMAHA')
  expect(kind()).toEqual(['YAMAHA', '', '', null])
})
