/*
 * Draws the summary a buyer checks before paying: policy holder, insured person, plan, price,
 * promotion code and consents. Two pieces of state are kept, the accepted commitments and the text
 * of the code field. The commitments decide whether the payment button can be pressed; the code
 * field affects nothing but itself. It shows step 4 of 5, just before the Payment scene.
 */
import { useState } from 'react'

import { View } from 'react-native'

import { reviewInformationBannerImg } from '@/assets/image/register-flow'
import { fmtDong } from '@/core/amount'
import { I18n } from '@/i18n'
import { Colors } from '@/theme'

import { StageBanner } from '../../banners'
import { Button } from '../../Button'
import { Card } from '../../Card'
import { AppliedCode, CardHead, CardPart, LogoBox } from '../../cards'
import { Consent } from '../../choices'
import { InputWithAction } from '../../fields'
import { Header, HeaderAction } from '../../Header'
import { ProgressStrip } from '../../ProgressStrip'
import { DataRow, ItemHeading, ItemRow, Rows, Total } from '../../rows'
import { Screen } from '../../Screen'
import { SectionTitle } from '../../SectionTitle'
import { Text } from '../../Text'
import { TextLink } from '../../TextLink'
import { nothing, samples } from '../samples'

/**
 * Each key names an I18n text and also identifies the consent in the accepted list. The payment
 * button compares against the length of this list, so a further key adds a checkbox and raises the
 * number required without other changes.
 */
const commitments = ['iHaveReadAndAgreedWithTheContentOfCommitments', 'agreeToV3'] as const

/** What a journey has gathered, before it is paid. */
export function Review() {
  // person and number describe the policy holder, husband and relation the insured person;
  // outpatient and dental label the rider rows in the price.
  const { person, husband, number, product, plan, planNote, relation, outpatient, dental } = samples()
  // Holds the keys accepted so far, starting with none. The button compares counts: 0 or 1 is less
  // than 2 and keeps it disabled, 2 enables it. This works as long as a key is in the list at most
  // once. Ticking builds a new array with the key at the end and unticking filters it out;
  // changing the old array in place would not make React render again.
  const [accepted, setAccepted] = useState<readonly string[]>([])
  // Follows what is typed in the promotion field. The applied code and its discount in the price
  // are fixed and do not read this value.
  const [code, setCode] = useState('')
  // The amounts are literals that have to agree. Main premium and riders give 1,750,000 + 320,000
  // + 180,000 = 2,250,000, the struck-through premium; less the discount of 225,000 that leaves
  // the total of 2,025,000.
  return (
    <Screen
      header={
        <>
          <Header end={<HeaderAction title={I18n.cancelVi} onPress={nothing} />} />
          <ProgressStrip steps={5} current={4} />
        </>
      }
      banner={
        <StageBanner picture={reviewInformationBannerImg} product={product} stage={I18n.reviewInformation} />
      }
      foot={<Button title={I18n.payment} disabled={accepted.length < commitments.length} onPress={nothing} />}
    >
      <SectionTitle isFirst title={I18n.policyHolder} />
      <Card isList>
        <Rows>
          <DataRow label={I18n.justFullName} value={person} kind="identity" />
          <DataRow label={I18n.nidCitizenCardNumber} value={number} kind="identity" />
          <DataRow label={I18n.dateOfBirth} value="12/03/1990" />
          <DataRow
            label={I18n.currentAddress}
            value="12/4 Nguyễn Thị Minh Khai, Phường Đa Kao, Quận 1, TP. Hồ Chí Minh"
          />
        </Rows>
      </Card>
      <SectionTitle title={I18n.insuredPerson} />
      <Card isList>
        <ItemHeading title={`#1 - ${relation}`} />
        <Rows>
          <DataRow label={I18n.justFullName} value={husband} />
          <DataRow label={I18n.dateOfBirth} value="25/08/1988" />
        </Rows>
      </Card>
      <SectionTitle title={I18n.policyInformation} />
      <Card isList>
        <Rows>
          <CardPart>
            <CardHead start={<LogoBox insurer="PVI" shape="square" />} title={product} note={plan} />
            <Text look="note">{planNote}</Text>
          </CardPart>
          <DataRow label={I18n.sumInsuredVi} value={fmtDong(500000000)} kind="amount" color={Colors.Orange} />
          <DataRow label={I18n.premium} isLabelBold value={fmtDong(2250000)} kind="amount" isStruck />
        </Rows>
        <CardPart>
          <View>
            <ItemRow label={I18n.mainPremium} value={fmtDong(1750000)} />
            <ItemHeading title={I18n.riders} />
            <ItemRow label={outpatient} value={fmtDong(320000)} />
            <ItemRow label={dental} value={fmtDong(180000)} />
            <AppliedCode code="GIADINH25" discount={`-${fmtDong(225000)}`} onRemove={nothing} />
          </View>
          <Total label={I18n.totalPremium} value={fmtDong(2025000)} />
          <InputWithAction
            label={I18n.promotionCode}
            isOptional
            kind="code"
            hint={I18n.enterPromotionCode}
            value={code}
            onChange={setCode}
            action={I18n.apply}
            onAction={nothing}
            note={I18n.maximum2Code}
          />
        </CardPart>
      </Card>
      <SectionTitle title={I18n.confirm} />
      <Card isForm>
        {commitments.map((key) => (
          <Consent
            key={key}
            name={I18n[key]}
            isAccepted={accepted.includes(key)}
            onChange={(isAccepted) =>
              setAccepted(isAccepted ? [...accepted, key] : accepted.filter((one) => one !== key))
            }
          >
            {I18n[key]} <TextLink onPress={nothing}>{I18n.termsAndCondition}</TextLink>
          </Consent>
        ))}
      </Card>
    </Screen>
  )
}
