/*
 * Tells who bought a policy and whom it protects. `Insured` picks one of several layouts by
 * product: full cards of facts, one folding family card, or a short table with a link to a screen
 * of its own. The layouts read the members straight from the policy and draw nothing when there
 * are none to show. `Travellers` and `Members` share `PeopleTable`, which numbers people by their
 * position in the policy's own list and takes the first for the holder.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { keyIcon } from '@/assets/image/members'
import { GeneralInformationSelectors } from '@/backend'
import { Card, Link, Picture, Rows, SectionTitle, Stack, Text } from '@/components'
import { CardHead, CardPart, FootBar } from '@/components/cards'
import { formatDay } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { getItemofTypeFamily, PersonCoverOptionEnum } from '@/core/insured'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { coversShop, ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { TravelTypeEnum } from '@/core/travel'
import { I18n } from '@/i18n'
import { PersonCard } from '@/review'
import { fit, Sizes } from '@/theme'

import { isInsured, type PolicyMember } from '../records'
import { isIn, isProduct, type PolicyPage } from './context'
import { Facts } from './Facts'
import { hasEmployees, isForSelfEmployed } from './kinds'
import { insuredRows, lifeHolderRows, selfEmployedRows } from './rows'

const NOTHING = '--'
/**
 * `||` rather than `??`, so that an empty name also falls through to the next one.
 */
const nameOf = ({ customerName, name }: PolicyMember) => customerName || name || NOTHING

/** Who has bought the policy. */
export function Holder({ page }: { page: PolicyPage }) {
  const { AreProductsLife, AssetProducts } = GeneralSettingPropertyEnum
  // A product that counts as both life and asset gets the ordinary rows. The rows for the
  // self-employed, where they apply, go before either choice.
  const isAskedForWork = isIn(page, AreProductsLife) && !isIn(page, AssetProducts)
  const business = isForSelfEmployed(page) ? selfEmployedRows : undefined
  return (
    <Card isList>
      <Facts
        of={page.policy.policyHolder ?? {}}
        rows={business ?? (isAskedForWork ? lifeHolderRows : insuredRows)}
      />
    </Card>
  )
}

/** Those whom the policy protects, in the way of its product. */
export function Insured({ page }: { page: PolicyPage }) {
  // The first match wins, and whatever matches nothing ends in the plain cards. Only a trip marked
  // INDIVIDUAL gets the cards; one with no type at all goes to the table. The two also read
  // different lists: the cards `insuredMembers`, the table `insuredTravelMembers`.
  const { tripInformation } = page.policy
  if (isProduct(page, ProductIdEnum.FHE)) return <OtherMembers page={page} />
  if (isProduct(page, ProductIdEnum.TRAVEL_EASY)) {
    const isAlone = tripInformation?.travelPolicyType === TravelTypeEnum.INDIVIDUAL
    return isAlone ? <InsuredPeople page={page} /> : <Travellers page={page} />
  }
  if (isProduct(page, ProductIdEnum.FAMILY_ACCIDENT) || hasEmployees(page)) return <Members page={page} />
  return <InsuredPeople page={page} />
}

function InsuredPeople({ page }: { page: PolicyPage }) {
  const members = page.policy.insuredMembers ?? []
  const isTold = isProduct(page, ProductIdEnum.TRAVEL_EASY) || coversShop(page.policy.carrierProductId)
  // A policy for the self-employed shows its members unfiltered; for other products `isInsured`
  // has to accept them first.
  const insured = isForSelfEmployed(page) ? members : members.filter(isInsured)
  if (!insured.length) return null
  return (
    <>
      <SectionTitle
        title={I18n.insuredPersonInformation}
        note={isTold ? I18n.theOneWhoPurchaseTheInsuranceProduct : undefined}
      />
      <Stack>
        {insured.map((member, index) => (
          <Card key={index} isList>
            <Facts of={member} rows={insuredRows} />
          </Card>
        ))}
      </Stack>
    </>
  )
}

/** The members of a family, in short. Its policy holder is told of above them. */
function OtherMembers({ page }: { page: PolicyPage }) {
  // Both hooks have to stay above the early return below, or their number would change between
  // renders once members appear.
  const [isOpen, setOpen] = useState(false)
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const { FieldMe } = PersonCoverOptionEnum
  // Leaves out the entry whose relation is the holder's own, as the holder has a card already. A
  // policy with nobody else gets no section, not even its title.
  const members = (page.policy.insuredMembers ?? []).filter(({ relation }) => relation !== FieldMe)
  if (!members.length) return null
  return (
    <>
      <SectionTitle title={I18n.orderInsuredPerson} />
      <Card
        isList
        foot={
          <FootBar
            title={isOpen ? I18n.hideMemberDetail : I18n.showMoreDetails}
            isOpen={isOpen}
            onPress={() => setOpen(!isOpen)}
          />
        }
      >
        <Rows>
          {members.map((member, index) => (
            <PersonCard
              key={index}
              name={nameOf(member)}
              relation={masterText(findBy(relationships, 'Id', member.relation))}
              nationalId={member.nid}
              gender={member.gender}
              dateOfBirth={member.dob}
              isOpen={isOpen}
            />
          ))}
        </Rows>
      </Card>
    </>
  )
}

/** A table has room for so many; a page of its own shows the others. */
const SHOWN = 4

interface PeopleTableProps {
  title: string
  note: string
  /** What stands at the right of each. */
  paper: { title: string; of: (member: PolicyMember) => string | undefined }
  /**
   * The members must be the very objects found in `all`, not copies, because `indexOf` compares by
   * identity. A copy would get place -1: its row would be numbered "00", and several copies would
   * share one key.
   */
  groups: readonly { title?: string; members: readonly PolicyMember[] }[]
  /** Everybody, in the order of the policy: the first one holds it. */
  all: readonly PolicyMember[]
  /**
   * Opens the full list, which matters where the groups hold fewer people than `all`.
   */
  onOpen: () => void
}

/**
 * Groups without members are dropped, so a trip without children has no empty card for them. The
 * place comes from `all` and not from the group: if the third traveller is the only child, the row
 * still says "03". Line breaks in the paper's title become spaces, since title and number share
 * one line here.
 */
function PeopleTable({ title, note, paper, groups, all, onOpen }: PeopleTableProps) {
  return (
    <>
      <SectionTitle title={title} note={note} />
      <Stack>
        {groups
          .filter(({ members }) => members.length > 0)
          .map((group, index) => (
            <Card key={index} isList>
              {group.title && (
                <Text look="label" style={styles.group}>
                  {group.title}
                </Text>
              )}
              <Rows>
                {group.members.map((member) => (
                  <PersonRow
                    key={all.indexOf(member)}
                    member={member}
                    place={all.indexOf(member)}
                    paper={`${paper.title.replaceAll('\n', ' ')}: ${paper.of(member) || NOTHING}`}
                  />
                ))}
              </Rows>
            </Card>
          ))}
        <Link isSmall title={I18n.viewMemberDetails} onPress={onOpen} style={styles.link} />
      </Stack>
    </>
  )
}

/**
 * Place 0 is the holder, with a key instead of a number and a mention beside the birthday. The
 * others count from there, so place 1 shows as "02".
 */
function PersonRow({ member, place, paper }: { member: PolicyMember; place: number; paper: string }) {
  const birthday = formatDay(member.dob) || NOTHING
  return (
    <CardPart>
      <CardHead
        start={
          <View style={styles.place}>
            {place ? (
              <Text look="label">{String(place + 1).padStart(2, '0')}</Text>
            ) : (
              <Picture source={keyIcon} size={18} />
            )}
          </View>
        }
        title={nameOf(member)}
        note={place ? birthday : `${birthday} - ${I18n.policyHolder}`}
      >
        <Text look="note">{paper}</Text>
      </CardHead>
    </CardPart>
  )
}

function Travellers({ page }: { page: PolicyPage }) {
  const { insuredTravelMembers, insuredPeriodFrom, tripInformation } = page.policy
  const members = insuredTravelMembers ?? []
  if (!members.length) return null
  const travelPolicyType = tripInformation?.travelPolicyType
  // The split into adults and children is given the start of the insured period. Without that date
  // everybody goes into one list, as in a group.
  const isTogether = travelPolicyType === TravelTypeEnum.GROUP || !insuredPeriodFrom
  // Runs for groups too, where its result isn't used.
  const { listAdults, listChildren } = getItemofTypeFamily(members, insuredPeriodFrom)
  // Just the single list is cut to `SHOWN`; adults and children are listed in full. A group of six
  // shows four rows here, and the link hands all six to the next screen.
  return (
    <PeopleTable
      title={I18n.groupMembersInformationTravel}
      note={I18n.allMembersWillBeProtectedOnTheTripGroup}
      paper={{ title: I18n.passportNo, of: ({ passport }) => passport }}
      groups={
        isTogether
          ? [{ members: members.slice(0, SHOWN) }]
          : [
              { title: I18n.adultsTitle, members: listAdults },
              { title: I18n.childrenTitle, members: listChildren },
            ]
      }
      all={members}
      onOpen={() =>
        globalNavigate(ScreenEnum.MemberListTravelPoliciesScreen, {
          travelPolicyType,
          insuredTravelMembers: members,
        })
      }
    />
  )
}

function Members({ page }: { page: PolicyPage }) {
  const members = page.policy.insuredMembers ?? []
  if (!members.length) return null
  // The shop and the family differ in wording alone; rows, cut and link are the same.
  const isShop = coversShop(page.policy.carrierProductId)
  // The link leads to the same screen as for travellers, so the members go under its travel
  // parameters, with GROUP as their type. The product's id goes along too, which `Travellers`
  // doesn't send.
  return (
    <PeopleTable
      title={isShop ? I18n.insuredPersonInformationSEP : I18n.familyMembersInformationTravel}
      note={isShop ? I18n.isThePersonWhoWillGetProtectedSEP : I18n.allMembersIsTheInsuredPerson}
      paper={{ title: isShop ? I18n.nidCitizenCardSEP : I18n.nidCitizenCard, of: ({ nid }) => nid }}
      groups={[{ members: members.slice(0, SHOWN) }]}
      all={members}
      onOpen={() =>
        globalNavigate(ScreenEnum.MemberListTravelPoliciesScreen, {
          travelPolicyType: TravelTypeEnum.GROUP,
          insuredTravelMembers: members,
          productId: page.policy.carrierProductId,
        })
      }
    />
  )
}

/**
 * The fixed width of `place` lets names start at the same edge beside a key and beside a number.
 */
const styles = StyleSheet.create({
  group: { paddingTop: Sizes.RegularNext },
  link: { alignSelf: 'flex-end' },
  place: { width: fit(20), alignItems: 'center' },
})
