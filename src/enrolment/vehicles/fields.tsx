/*
 * Gathers the fields of a vehicle in one table, which joins the catalogue and the cover with
 * plates, numbers, owners and notices. Much of it hangs on the way the vehicle is told: ofItsWay
 * wraps the plate, the numbers and the buttons that switch the way, while ownerOn hides the name
 * that belongs to the other paper. The inputs that need more than a plain text field are drawn
 * here as well.
 */
import { useState } from 'react'

import { SelectField, Stack, TextField, TextLink, Text } from '@/components'
import { RoadsideAssistance, NotCoveredVehicles } from '@/cars'
import { today, type Day } from '@/core/day'
import { getPlaceHolderPlatNumber, kindOfPlate } from '@/core/vehicles'
import { fullName, useForm, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'
import { fill, I18n } from '@/i18n'

import { useJourney } from '../journey/state'
import { catalogue, coverOfCar, motorbikeBrands, motorbikeModels, motorbikeSizes } from './catalogue'
import CitiesWithoutAssistance from './CitiesWithoutAssistance'
import { cover } from './cover'
import { ofItsWay, Way, way, wayField, wayIn } from './way'

/** The shortest plates are those of cars, and of motorbikes from before the fifth digit. */
const SHORTEST_PLATE = 9

/**
 * The same word gives the hint and, with "Plate" after it, the kind of the text field. Whatever
 * kindOfPlate can return therefore needs a kind of that name.
 */
function Plate(field: OwnInputProps<string>) {
  const vehicle = kindOfPlate(useJourney().carrierProductSubCategory)
  return <TextField {...field} kind={`${vehicle}Plate`} hint={getPlaceHolderPlatNumber(vehicle)} />
}

const VehicleNumber = (field: OwnInputProps<string>) => (
  <TextField {...field} kind="vehicleNumber" hint={field.label} />
)

/** Tells the vehicle in the way that it is named after. */
function OtherWay({ id, label = '', isReadOnly }: OwnInputProps) {
  const form = useForm()
  // The button's own id is written as the new way, so it has to be one that the ways know. The
  // numbers are emptied in the same put, so that none typed for the former way stays behind.
  const change = () =>
    form.put({ [wayField()]: id, mrcChassisNumber: null, mrcPlateNumber: null, mrcEngineNumber: null })
  return (
    <Text look="body">
      <TextLink onPress={() => !isReadOnly && change()}>
        {fill(I18n.buttonSwitchFieldMotorbikeRegistration, { '{%s%}': label })}
      </TextLink>
    </Text>
  )
}

/** Brand, model and engine size in one text: "HONDA,VISION,110,". */
function WholeMotorbike({ id, value, onChange, isReadOnly }: OwnInputProps<string>) {
  const form = useForm()
  // Starts from the finished value or else from the choice that was begun and not finished. The
  // comma at the end gives a fourth, empty part, which isn't taken up.
  const [[brand = '', model = '', size = ''], choose] = useState(() => (value || form.begun(id)).split(','))
  // Each choice comes with those above it and drops those below: a new brand is a list of one.
  // Until there are three, the field's value is empty and a start such as "HONDA,VISION" is kept
  // through begin. The third sends "HONDA,VISION,110," and empties what was begun.
  const take = (...chosen: string[]) => {
    const isWhole = chosen.length === 3
    choose(chosen)
    form.begin(id, isWhole ? '' : chosen.join(','))
    onChange(isWhole ? `${chosen.join(',')},` : '')
  }
  return (
    <Stack isFirst>
      <SelectField
        label={I18n.motorbikeBrand}
        hint={I18n.selectYourMotorbikeBrand}
        title={I18n.motorbikeBrand}
        options={motorbikeBrands()}
        value={brand}
        onChange={(next) => take(next)}
        isReadOnly={isReadOnly}
      />
      <SelectField
        label={I18n.motorbikeModel}
        hint={I18n.selectYourMotorbikeModel}
        title={I18n.motorbikeModel}
        options={motorbikeModels(brand)}
        value={model}
        onChange={(next) => take(brand, next)}
        isReadOnly={isReadOnly || !brand}
      />
      <SelectField
        label={I18n.motorbikeCC}
        hint={I18n.selectYourMotorbikeCC}
        title={I18n.motorbikeCC}
        options={motorbikeSizes(brand, model)}
        value={size}
        onChange={(next) => take(brand, model, next)}
        isReadOnly={isReadOnly || !model}
      />
    </Stack>
  )
}

const vehicleNumber = ofItsWay({ kind: 'text', Input: VehicleNumber } as const)
/** The owner's name, as one paper has it. It isn't asked for while the vehicle is told by the other paper. */
function ownerOn(paper: string) {
  // True only when the other of the two papers was chosen. A way that is neither of them hides no
  // name.
  const isOnOther = (form: Surroundings) => {
    const way = wayIn(form)
    return way !== paper && (way === Way.certificate || way === Way.invoice)
  }
  return {
    ...fullName,
    hint: 'enterFullNameOfTheVehicleOwner',
    isHidden: isOnOther,
    // A name that is hidden can't be filled in, so it must not be required either.
    isRequired: (form: Surroundings) => !!form.entry()?.required && !isOnOther(form),
    adds(form: Surroundings) {
      const isByPaper = isOnOther(form) || wayIn(form) === paper
      // Only a vehicle told by a paper gets the flag, as text: with the certificate chosen, the
      // owner on the invoice gets "true" and the one on the certificate "false". The entry's other
      // params are spread first, so they are kept.
      return isByPaper
        ? { params: { ...form.entry()?.params, ignoreEbaoField: String(isOnOther(form)) } }
        : {}
    },
  } as const
}
const otherWay = ofItsWay({ kind: 'own', Input: OtherWay } as const)

/**
 * Later keys win, so an id that the catalogue or the cover had too would be replaced here. Both
 * names of the field for the way share one definition.
 */
export const vehicles: FieldTable = {
  ...catalogue,
  ...cover,
  inputManual: way,
  inputManually: way,
  mrcPlateNumber: ofItsWay({
    kind: 'text',
    Input: Plate,
    // Every character of the value counts: 8 are refused and 9 pass.
    check: (plate) => (plate.length < SHORTEST_PLATE ? I18n.requiredField : undefined),
  }),
  mrcChassisNumber: vehicleNumber,
  mrcEngineNumber: vehicleNumber,
  plateNumberButton: otherWay,
  chassisNumberButton: otherWay,
  mrcOwnerFullName: ownerOn(Way.certificate),
  invoiceOwnerFullName: ownerOn(Way.invoice),
  addressOnMRC: { kind: 'text', hint: 'enterAddress' },
  mrcPurchasedDate: {
    kind: 'day',
    max: today,
    // Today itself passes, tomorrow doesn't. The limit is worked out at each check, so it moves on
    // when the app stays open past midnight.
    check: (day: Day) => (day > today() ? I18n.dateIsFuture : undefined),
  },
  motobikeInputList: { kind: 'text', Input: WholeMotorbike },
  callVovirRide: { kind: 'notice', Input: RoadsideAssistance },
  notSupportCityList: { kind: 'notice', Input: CitiesWithoutAssistance },
  exclusionForCTPLCAR: { kind: 'notice', Input: () => <NotCoveredVehicles cover={coverOfCar()} /> },
}
