/*
 * Shows the input controls with live values: Held keeps a value, and the render function passes it
 * to a controlled field, adding the label that the binding leaves out. Pieces that need state
 * beyond one value, or a hook of their own, are written as components and put into the table by
 * name. Texts from I18n are read while drawing, not when the module loads.
 */
import { useState } from 'react'

import { bold, I18n } from '@/i18n'

import { AddressField, noAddress } from '../../address'
import { SwitchRow } from '../../choices'
import { OneTimeCodeField, PinField, VerifyOTO } from '../../codes'
import { ResendLink, useCountdown } from '../../countdown'
import { DateField, TimeField } from '../../dates'
import { PdfClaimFormCell, PDFReviewModal, UploadIDImageButton } from '../../documents'
import { TextField } from '../../fields'
import { Card } from '../../Card'
import { Counter } from '../../Counter'
import { LangDropDown } from '../../LangDropDown'
import { Link } from '../../Link'
import { ComboboxInputOccupation } from '../../person'
import { SelectField } from '../../pickers'
import { ItemSearchRecentComponent, SearchBox, SuggestionsScreenComponent } from '../../search'
import { Slider } from '../../Slider'
import { SliderField } from '../../SliderField'
import { Held } from '../Held'
import { nothing } from '../samples'

/**
 * The ids matter to the Relation picker below, which starts on '4', My child. isClosed comes
 * either as a text giving the reason or as plain true, and the rows cover both.
 */
const relations = [
  { id: '1', name: 'Me', isClosed: 'You must be included in this policy' },
  { id: '2', name: 'My spouse', info: 'By <b>marriage certificate</b>' },
  { id: '4', name: 'My child', group: 'Family', description: 'From 15 days of age' },
  { id: '5', name: 'My mother', group: 'Family', isClosed: true },
]

/**
 * Built once when the module loads, so the 5000 rows keep their identity across renders. Ids count
 * from 0 and names from 1: id 0 is 'Mẫu xe số 1', id 4999 is 'Mẫu xe số 5000'.
 */
const plates = Array.from({ length: 5000 }, (_, index) => ({ id: index, name: `Mẫu xe số ${index + 1}` }))

/**
 * One restart serves both completing the code and pressing the resend link. autoFocus is off so
 * that the PIN field doesn't take the focus when the page opens. Its error is fixed and stays
 * whatever is typed.
 */
function Codes() {
  const { secondsLeft, restart } = useCountdown(90, 'showcase')
  return (
    <Card isForm>
      <Held first="">
        {(field) => <OneTimeCodeField {...field} label={I18n.otpCodeTitle} onComplete={restart} />}
      </Held>
      <ResendLink secondsLeft={secondsLeft} onPress={restart} />
      <Held first="123">
        {(field) => (
          <PinField
            {...field}
            label="mPIN"
            autoFocus={false}
            error={`${bold('Your mPin is not correct.')}<br>You have ${bold('04 mPin attempts')} remain.`}
          />
        )}
      </Held>
      <VerifyOTO />
    </Card>
  )
}

/**
 * Two values meet here: Held keeps the chosen occupation, this state the free text for another
 * one. Nothing here clears other when the choice changes.
 */
function Occupation() {
  const [other, setOther] = useState('')
  return (
    <Held first="">
      {(field) => (
        <ComboboxInputOccupation {...field} otherOccupation={other} onOtherValueChange={setOther} />
      )}
    </Held>
  )
}

function Documents() {
  const [isOpen, setOpen] = useState(false)
  return (
    <Card isForm>
      <UploadIDImageButton titleDesc="Front side" onPress={nothing} />
      <UploadIDImageButton assetData="/favicon.ico" tick="corner" />
      <PdfClaimFormCell
        title="Insurance claim form"
        uri="insurance-claim-form.pdf"
        downloadTitle="Download Insurance Claim Form"
      />
      <Link title="PDFReviewModal" onPress={() => setOpen(true)} />
      <PDFReviewModal
        modalVisible={isOpen}
        pdfSourceUrl={{ uri: '/claim-form.pdf' }}
        title="Hospital List"
        note="Direct billing"
        onDismissModal={() => setOpen(false)}
      />
    </Card>
  )
}

/** What is filled in, in its states. */
export const fields = {
  // The error of the third field is fixed: it starts with Nguyen, a name without a space, and
  // typing a second word doesn't remove it.
  Inputs: () => (
    <Card isForm>
      <Held first="">
        {(field) => (
          <TextField {...field} label={I18n.phoneNumber} kind="phone" hint={I18n.phoneNumberHolder} />
        )}
      </Held>
      <Held first="Nguyen Thi M">
        {(field) => (
          <TextField {...field} label={I18n.fullName} kind="personName" info="As on your <b>card</b>" />
        )}
      </Held>
      <Held first="Nguyen">
        {(field) => <TextField {...field} label={I18n.fullName} error={I18n.fullNameNeedSpace} />}
      </Held>
      <TextField label={I18n.dateOfBirth} value="12/03/1990" onChange={nothing} isReadOnly />
      <Held first="">
        {(field) => <TextField {...field} label="What happened?" kind="letter" index={0} isOptional />}
      </Held>
    </Card>
  ),
  // The 5000-row picker names its type because undefined alone would not let a numeric id be
  // stored; undefined, not 0, means no choice, as 0 is a real id. Counter starts at its minimum,
  // 3. Slider takes values and names in the same order: 3 goes with from, 9 with to.
  Pickers: () => (
    <Card isForm>
      <Held<number | undefined> first={undefined}>
        {(field) => <SelectField {...field} label="5000 rows" options={plates} hint="Select answer" />}
      </Held>
      <Held first="4">
        {(field) => (
          <SelectField {...field} label="Relation" options={relations} hint="Select relationship" />
        )}
      </Held>
      <Held first="">{(field) => <DateField {...field} label={I18n.dateOfBirth} max="2008-12-31" />}</Held>
      <Held first="21:05">{(field) => <TimeField {...field} label="Time" hint={I18n.selectTime} />}</Held>
      <Held first={noAddress}>{(field) => <AddressField {...field} label="Address" />}</Held>
      <Occupation />
      <Held first={3}>{(field) => <Counter {...field} label="Members" min={3} max={9} />}</Held>
      <Held first={7}>
        {(field) => <SliderField {...field} label={I18n.months} min={3} max={12} unit={` ${I18n.months}`} />}
      </Held>
      <Held first="1500000">
        {(field) => <TextField {...field} label={I18n.premium} kind="money" unit="đ" />}
      </Held>
      <Held first={[3, 9]}>
        {({ value, onChange }) => (
          <Slider
            values={value}
            min={3}
            max={12}
            step={1}
            onChange={onChange}
            names={[I18n.from, I18n.to]}
            format={String}
          />
        )}
      </Held>
    </Card>
  ),
  // One value runs through the box and the suggestions. It starts as Family; pressing the
  // suggestion 'family care' puts that text in the box and in the last row, and pressing the
  // recent word stores 'Ung thư' the same way. The two suggestions are fixed and not filtered by
  // the text.
  Search: () => (
    <Held first="Family">
      {({ value, onChange }) => (
        <Card isForm>
          <SearchBox value={value} placeHolder={I18n.search} onChange={onChange} />
          <ItemSearchRecentComponent
            keyWord="Ung thư"
            onPress={() => onChange('Ung thư')}
            onRemove={nothing}
          />
          <SuggestionsScreenComponent
            keyMatched={value}
            suggestionsSearch={['family care', 'family travel']}
            onPresSearch={onChange}
          />
        </Card>
      )}
    </Held>
  ),
  Codes,
  Documents,
  // A bare first means true, so the switch starts on.
  Switches: () => (
    <Card isList>
      <Held<boolean> first>
        {({ value, onChange }) => <SwitchRow title={I18n.fingerprint} isOn={value} onChange={onChange} />}
      </Held>
    </Card>
  ),
  Languages: () => <LangDropDown />,
}
