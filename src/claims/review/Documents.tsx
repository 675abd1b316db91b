/*
 * Shows the photos that were handed in, as one numbered card item per kind of document. The
 * section's fields are divided into groups, each under a headline entry; photos may sit on the
 * headline itself or on the fields below it, and the latter are shown under their own names.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/components'
import { Answered } from '@/components/cards'
import { labelText } from '@/core/label'
import { useLanguage } from '@/i18n'
import { divideSection, type SectionEntry, type SectionProps } from '@/sections'
import { Sizes } from '@/theme'

import { PhotoList, type Photo } from '../photos'
import { EditedSection } from './EditedSection'

/**
 * An entry may hold something other than a list, such as null or a text; it then counts as having
 * no photos.
 */
const photosIn = ({ value }: SectionEntry) => (Array.isArray(value) ? (value as Photo[]) : [])

/** What was handed in, by kinds; those that the claimant named stand together. */
export function Documents({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  // This section shows its fields whether used or not; in others, only those marked as used
  // remain.
  const isWhole = headline.id === 'claimUploadedDocumentsInformation'
  const { groups } = divideSection(fields.filter(({ params }) => isWhole || params?.isUsed))
  return (
    <EditedSection headline={headline}>
      {groups.map((kind, index) => {
        const title = labelText(kind.headline.params)
        const own = photosIn(kind.headline)
        // Documents without photos drop out here, so each list below has a first photo.
        const named = kind.fields.map(photosIn).filter((photos) => photos.length > 0)
        if (kind.headline.id === 'uploadClaimOtherDocuments' && !kind.fields.length) return null
        return (
          <Answered key={kind.headline.id} question={`${index + 1}. ${title}`}>
            <View style={styles.photos}>
              {own.length > 0 && <PhotoList title={title} photos={own} />}
              {named.map((photos, place) => {
                // The photos of a named document share its name as their category, so the first
                // one speaks for all.
                const name = photos[0]?.fileCategory ?? ''
                return (
                  <View key={place} style={styles.photos}>
                    <Text look="note">{name}</Text>
                    <PhotoList title={name} photos={photos} />
                  </View>
                )
              })}
            </View>
          </Answered>
        )
      })}
    </EditedSection>
  )
}

const styles = StyleSheet.create({ photos: { gap: Sizes.Light } })
