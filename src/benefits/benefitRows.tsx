/*
 * Turns lists of benefits into one flat array of rows that a card can hold. Headings are not rows
 * of their own but sit inside the first row they belong to: `title` on the first benefit of the
 * first list, a list's own headings on its first benefit. A list without benefits therefore brings
 * neither row nor heading. The key joins both positions with the code, so a code may occur twice.
 */
import { StyleSheet, View } from 'react-native'

import { Picture, Text } from '@/components'
import { getGroupBenefitImg } from '@/components/pictures/benefitGroups'
import { fit, Sizes } from '@/theme'

import { BenefitView } from './BenefitView'
import type { BenefitList } from './lists'
import type { BenefitVariant } from './variants'

/** The rows of a card, one for each benefit. What heads several of them stands on the first. */
export const benefitRows = (lists: readonly BenefitList[], variant: BenefitVariant, title?: string) =>
  lists.flatMap((list, place) =>
    list.benefits.map((benefit, index) => (
      <View key={`${place} ${index} ${benefit.BenefitCode}`}>
        {place + index === 0 && <Heading title={title} />}
        {index === 0 && (variant.hasBanners ? <GroupBanner {...list} /> : <Heading title={list.groupDesc} />)}
        {index === 0 && <Heading title={list.title} isInner />}
        <BenefitView benefit={benefit} variant={variant} />
      </View>
    )),
  )

/**
 * Draws nothing without a title, so callers can pass optional texts unchecked.
 */
const Heading = ({ title, isInner }: { title?: string; isInner?: boolean }) =>
  title ? (
    <Text look={isInner ? 'label' : 'name'} style={styles.heading}>
      {title}
    </Text>
  ) : null

/**
 * The picture comes first and is laid out absolutely, so the texts stand on top of it.
 */
const GroupBanner = ({ groupId, groupDesc, groupDescDetails }: BenefitList) => (
  <View style={styles.banner}>
    <Picture source={getGroupBenefitImg(groupId)} contentFit="cover" style={styles.picture} />
    <Text look="name">{groupDesc}</Text>
    {groupDescDetails ? <Text look="note">{groupDescDetails}</Text> : null}
  </View>
)

/**
 * `overflow` cuts the picture to the banner's rounded corners, and the padding on the right keeps
 * the texts off that side of it.
 */
const styles = StyleSheet.create({
  heading: { paddingTop: Sizes.RegularNext },
  banner: {
    minHeight: fit(64),
    justifyContent: 'center',
    marginTop: Sizes.RegularNext,
    paddingVertical: Sizes.Light,
    paddingLeft: Sizes.Regular,
    paddingRight: '30%',
    borderRadius: Sizes.Regular,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
})
