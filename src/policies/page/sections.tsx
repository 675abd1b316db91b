/*
 * Describes a policy's page as a list of sections, each with a function that draws it and, where
 * needed, a title, a note and a test for being shown. The order of the array is the order of the
 * page. Tests and draw functions get the same page object and read its policy and plan; most plain
 * tables hand a record and a list from rows.ts to Facts. Since isShown and draw are separate
 * functions, draw repeats the fallbacks for values that the test has already asked for.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { Card, HtmlText, Notice, Rows, Stack, Text } from '@/components'
import { CardPart } from '@/components/cards'
import { RoadsideCard } from '@/cars'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { RootStore } from '@/core/state'
import { I18n, type TextKey } from '@/i18n'
import { FinancialPlanComponent } from '@/planPage'
import { PolicyRefundInformation } from '@/refunds'
import { tellAs } from '@/review'
import { Sizes } from '@/theme'

import { DocumentEnum } from '../documents'
import type { PolicyBeneficiary } from '../records'
import { readDocument } from '../storedDocuments'
import { isLife } from '../view'
import { Benefits, BenefitsToCome } from './Benefits'
import { ClaimGuide } from './ClaimGuide'
import { isConfigured, isProduct, type PolicyPage } from './context'
import { Facts } from './Facts'
import { useRoadsideCall } from './Hotlines'
import { hasEmployees, isForShop, isForSelfEmployed } from './kinds'
import { Holder, Insured } from './People'
import { Declarations, HealthQuestions } from './Questions'
import {
  beneficiaryRows,
  investmentRows,
  loanRows,
  phoneRows,
  plainPhoneRows,
  premisesRows,
  vehicleRows,
} from './rows'
import { Summary } from './Summary'
import { Trip } from './Trip'

/** A part of a policy's page. Those without a title head themselves. */
export interface Section {
  /**
   * A key is enough for a fixed text. The function form is for titles that depend on the policy,
   * or for texts nested deeper in I18n, which are then read at the time of the call.
   */
  title?: TextKey | ((page: PolicyPage) => string)
  note?: TextKey | (() => string)
  /**
   * Sections that leave this out set no condition of their own, as the summary, the insured and
   * the benefits do.
   */
  isShown?: (page: PolicyPage) => boolean
  /** Nothing where there is nothing to tell. */
  draw: (page: PolicyPage) => ReactNode
}

const inCard = (content: ReactNode) => <Card isList>{content}</Card>

const propertyTexts = () => I18n.propertyInformationCrackedScreen

/** Everything that a policy covers, in the order of the page. */
export const sections: readonly Section[] = [
  {
    isShown: ({ policy }) => !!policy.refundData,
    draw: ({ policy }) => <PolicyRefundInformation policy={policy} />,
  },
  {
    isShown: (page) => isConfigured(page, ProductIdEnum.CRACKED_SCREEN),
    draw: () => <ClaimGuide />,
  },
  {
    title: ({ policy }) => (isLife(policy) ? I18n.policyInfo : I18n.policyInformation),
    draw: (page) => <Summary page={page} />,
  },
  {
    title: 'loanInformation',
    isShown: ({ policy }) => !!policy.loanInformation,
    // The empty object is there for the types: isShown has asked for loanInformation, but the
    // compiler cannot carry that check over into draw.
    draw: ({ policy }) => inCard(<Facts of={policy.loanInformation ?? {}} rows={loanRows} />),
  },
  {
    title: 'holderInformation',
    note: 'isThePersonWhoPurchaseTheInsurancePolicy',
    // A self-employed policy gets this section even when it has no policyHolder.
    isShown: (page) => isForSelfEmployed(page) || !!page.policy.policyHolder,
    draw: (page) => <Holder page={page} />,
  },
  {
    title: 'businessPremisesInformation',
    note: 'isThePropertyThatWillGetProtected',
    isShown: isForShop,
    // The premises are kept on the first insured member, so the company name, tax code and address
    // are read from there.
    draw: ({ policy }) => inCard(<Facts of={policy.insuredMembers?.[0] ?? {}} rows={premisesRows} />),
  },
  {
    title: 'motorbikeInformation',
    // A missing list and an empty one both hide the section. Only the first motorbike is drawn.
    isShown: ({ policy }) => !!policy.motorbikes?.length,
    draw: ({ policy }) => inCard(<Facts of={policy.motorbikes?.[0] ?? {}} rows={vehicleRows} />),
  },
  { draw: (page) => <Insured page={page} /> },
  {
    title: 'beneficiaryDetail',
    isShown: ({ policy }) => !!policy.policyBeneficiaryList?.length,
    // Places count from 1, so the beneficiary at index 0 is headed '#1'.
    draw: ({ policy }) => (
      <Stack>
        {policy.policyBeneficiaryList?.map((one, index) => (
          <Beneficiary key={index} beneficiary={one} place={index + 1} />
        ))}
      </Stack>
    ),
  },
  {
    title: 'insuredProperties',
    note: 'isThePropertyInsuredOnThePolicy',
    isShown: ({ policy }) => !!policy.insuredProperties?.length,
    // Draws the first property only. For PD_CAR the row with the vehicle type is left out; filter
    // makes a new array, so the shared vehicleRows stays whole for the motorbike section and other
    // products.
    draw: (page) =>
      inCard(
        <Facts
          of={page.policy.insuredProperties?.[0] ?? {}}
          rows={
            isProduct(page, ProductIdEnum.PD_CAR)
              ? vehicleRows.filter(({ key }) => key !== 'pickupOrMinivan')
              : vehicleRows
          }
        />,
      ),
  },
  {
    title: 'coveredLocationPolicy',
    note: 'allPeopleWhoAreLivingLegallyInThisHouseholdWillBeProtected',
    isShown: ({ policy }) => !!policy.coveredLocations?.length,
    draw: ({ policy }) =>
      inCard(
        <Rows>
          {policy.coveredLocations?.map(({ address }, index) => (
            <CardPart key={index}>
              <Text look="note">{I18n.coveredLocation}</Text>
              <Text look="name">{tellAs('text', address)}</Text>
            </CardPart>
          ))}
        </Rows>,
      ),
  },
  {
    title: 'investmentInformation',
    // Both values are needed, because investmentRows tells of the duration as well as the amount;
    // a number 0 in either hides the section.
    isShown: ({ policy }) => !!policy.annualAmount && !!policy.duration,
    draw: ({ policy }) => inCard(<Facts of={policy} rows={investmentRows} />),
  },
  {
    isShown: ({ plan }) => !!plan?.IllustrationInfo?.length,
    draw: ({ policy, plan }) => {
      // The illustration document is optional. Without it, or without its link, onOpenDocument is
      // undefined, so no handler is passed that would have nothing to open.
      const document = findBy(policy.policyDocumentList, 'type', DocumentEnum.InsuranceIllustrationUVL)
      const link = document?.s3DocLink
      return (
        <View style={styles.apart}>
          <FinancialPlanComponent
            rows={plan?.IllustrationInfo}
            onOpenDocument={link ? () => void readDocument(link) : undefined}
          />
        </View>
      )
    },
  },
  {
    title: 'tripInformation',
    isShown: ({ policy }) => !!policy.tripInformation,
    draw: ({ policy }) => (
      <Stack>
        <Notice>
          <HtmlText html={I18n.pleasePurchaseThePolicyAtLeast2HoursBeforeYourDepartureTime} />
        </Notice>
        {inCard(<Trip trip={policy.tripInformation ?? {}} />)}
      </Stack>
    ),
  },
  {
    title: () => propertyTexts().mainTitle,
    note: () => propertyTexts().subMainTitle,
    // One entry with a brand or an IMEI is enough to show the section, and draw then makes a card
    // for each entry of the list.
    isShown: ({ policy }) => !!policy.propertyInformation?.some(({ brand, imei }) => brand || imei),
    draw: (page) => (
      <Stack>
        {page.policy.propertyInformation?.map((phone, index) => (
          <Card key={index} isList>
            <Facts
              of={phone}
              rows={isProduct(page, ProductIdEnum.CRACKED_SCREEN) ? phoneRows : plainPhoneRows}
            />
          </Card>
        ))}
      </Stack>
    ),
  },
  {
    isShown: (page) => isConfigured(page, ProductIdEnum.MSIG_CTPL),
    draw: () => <Roadside />,
  },
  {
    // Always draws something: the benefits need a plan, and BenefitsToCome takes their place while
    // the page has none.
    draw: (page) => (page.plan ? <Benefits page={page} plan={page.plan} /> : <BenefitsToCome page={page} />),
  },
  {
    isShown: ({ policy }) => !!policy.questionList?.length,
    draw: ({ policy }) => <HealthQuestions questions={policy.questionList ?? []} />,
  },
  { isShown: hasEmployees, draw: ({ policy }) => <Declarations policy={policy} /> },
]

/**
 * A component of its own because useRoadsideCall is a hook. draw is a plain function behind a
 * condition, and a hook called there could change the order of hooks between renders. Standing
 * below the list does no harm, since draw runs only after the module has loaded.
 */
const Roadside = () => (
  <View style={styles.apart}>
    <RoadsideCard onCall={useRoadsideCall()} />
  </View>
)

/**
 * A filled otherRelation wins over the text looked up by id. Place 2 with the relation 'Spouse' is
 * headed '#2 - Spouse'; with an empty relation the filter leaves '#2' without a dash. The
 * relationships are read with getState, so a later change in the store does not redraw the card by
 * itself.
 */
function Beneficiary({ beneficiary, place }: { beneficiary: PolicyBeneficiary; place: number }) {
  const relationships = GeneralInformationSelectors.relationshipBeneficiarySelector(RootStore.getState())
  const { otherRelation, relationshipWithInsured } = beneficiary
  const relation = otherRelation || masterText(findBy(relationships, 'Id', relationshipWithInsured))
  return (
    <Card isList>
      <Rows>
        <CardPart>
          <Text look="name">{[`#${place}`, relation].filter(Boolean).join(' - ')}</Text>
        </CardPart>
        <Facts of={beneficiary} rows={beneficiaryRows} />
      </Rows>
    </Card>
  )
}

const styles = StyleSheet.create({ apart: { marginTop: Sizes.Large } })
