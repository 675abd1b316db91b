/*
 * Asks which insured person a claim is for and takes the answer to the first question step.
 * `Member` holds the chosen member as an object from the route's list; each card is told whether
 * it is that object and reports a press back. Going on sends the chosen id along with the members
 * and the rest of the route's values.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { selectClaimMemberBanner } from '@/assets/image/banner-claim'
import { GeneralInformationSelectors } from '@/backend'
import { Button, Card, ChoiceMark, Header, Picture, Press, Rows, Screen, Stack, Text } from '@/components'
import { StageBanner } from '@/components/banners'
import { CardHead, CardPart, Fact } from '@/components/cards'
import { getPersonImage } from '@/components/pictures/people'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import type { ClaimMember } from '@/core/steps'
import { I18n, useLanguage } from '@/i18n'
import { tellValue } from '@/review'
import { Colors, Sizes } from '@/theme'

/** Who the claim is for. */
export default function Member() {
  useLanguage()
  // `policy` is whatever remains once the members and the earlier choice are taken out, so new
  // route values travel on without a change here.
  const { listInsuredPersonal: members, memberIdSelected, ...policy } = useParams<'SelectClaimMemberScreen'>()
  // Runs on the first render only, so later route values don't undo a choice. With members 4 and
  // 9, an earlier choice of 9 marks the second card, while an unknown 5 falls back to the first.
  // An empty list leaves nothing chosen.
  const [chosen, choose] = useState(() => findBy(members, 'id', memberIdSelected) ?? members[0])

  function goOn() {
    // The next screen gets -1 when nobody is chosen or the member has no id; an id of 0 would be
    // kept, as `??` replaces only null and undefined.
    const memberInsuredId = chosen?.id ?? -1
    globalNavigate(ScreenEnum.ClaimQuestionStep1InitiateScreen, { ...policy, memberInsuredId, members })
  }

  return (
    <Screen
      header={<Header />}
      banner={
        <StageBanner
          picture={selectClaimMemberBanner}
          product={I18n.justNewClaim}
          stage={I18n.selectClaimMember}
        />
      }
      foot={<Button title={I18n.continue} onPress={goOn} />}
    >
      <Stack isFirst>
        <Text look="body">{I18n.pleaseSelectWhoYouAreMakingClaimFor}</Text>
        {members.map((member, index) => (
          <MemberCard
            key={index}
            member={member}
            isChosen={member === chosen}
            onChoose={() => choose(member)}
          />
        ))}
      </Stack>
    </Screen>
  )
}

interface MemberCardProps {
  member: ClaimMember
  isChosen: boolean
  onChoose: () => void
}

/**
 * Only the head of the card is the radio button; the facts stand below it, outside the pressable
 * part.
 */
function MemberCard({ member, isChosen, onChoose }: MemberCardProps) {
  const relations = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const { name = '', relation = '', nid, nidIssuedDate, dob, gender } = member
  // An empty number shows as `--`, but a missing date of issue drops its whole row. The date of
  // issue is told by the same rule as a date of birth. Labels double as list keys, so they have to
  // differ.
  const facts = [
    { label: I18n.nid, value: nid || '--' },
    ...(nidIssuedDate
      ? [{ label: I18n.dateOfIssue, value: tellValue('insuredDateOfBirth', nidIssuedDate) }]
      : []),
    { label: I18n.dob, value: tellValue('insuredDateOfBirth', dob) },
  ]
  return (
    <Card isList edge={isChosen ? Colors.Coral : undefined}>
      <Rows>
        <Press role="radio" aria-checked={isChosen} name={name} onPress={onChoose}>
          <CardPart>
            <CardHead
              start={<Picture source={getPersonImage(gender)} size={32} />}
              title={name}
              note={masterText(findBy(relations, 'Id', relation))}
              end={<ChoiceMark kind="radio" isSelected={isChosen} />}
            />
          </CardPart>
        </Press>
        <CardPart>
          <View style={styles.facts}>
            <View style={styles.wide}>
              {facts.map((fact) => (
                <Fact key={fact.label} {...fact} />
              ))}
            </View>
            <Fact label={I18n.gender} value={tellValue('insuredGender', gender)} />
          </View>
        </CardPart>
      </Rows>
    </Card>
  )
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: Sizes.Regular },
  // The number of an identity card stays in one line.
  wide: { flexBasis: '60%' },
})
