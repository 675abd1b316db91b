import { StyleSheet, View } from 'react-native'

import { DataRow, Picture, Rows } from '@/components'
import { CardHead } from '@/components/cards'
import { getPersonImage } from '@/components/pictures/people'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { tellValue } from './facts'

interface PersonCardProps {
  name: string
  /** What they are to the policy holder. */
  relation?: string
  nationalId?: string | null
  /** "M" or "F". */
  gender?: string | null
  dateOfBirth?: string | null
  isOpen: boolean
}

/** Somebody who is insured, among others in a card: in short, or with who they are. */
export function PersonCard({ name, relation, nationalId, gender, dateOfBirth, isOpen }: PersonCardProps) {
  useLanguage()
  return (
    <View style={styles.person}>
      <CardHead
        start={<Picture source={getPersonImage(gender, 'plain')} size={32} />}
        title={name}
        note={relation}
      />
      {isOpen && (
        <Rows>
          <DataRow label={I18n.nid} value={tellValue('insuredNationalId', nationalId)} kind="identity" />
          <DataRow label={I18n.dateOfBirth} value={tellValue('insuredDateOfBirth', dateOfBirth)} />
          <DataRow label={I18n.gender} value={tellValue('insuredGender', gender)} />
        </Rows>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ person: { paddingVertical: Sizes.RegularNext } })
