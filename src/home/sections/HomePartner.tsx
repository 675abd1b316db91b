/*
 * Draws a strip of partner logos from layout items. Items whose action is of type Show give their
 * id, or an empty string where it is missing; others give an empty array, which flatMap drops. As
 * ids may repeat or be empty, the key carries the index too. The label falls back to the id where
 * no partner text is found.
 */
import { StyleSheet, View } from 'react-native'

import { getPartnerText } from '@/backend'
import { Picture, scrolledByKeys } from '@/components'
import { getPartnerImage } from '@/components/pictures/partners'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { GeneralActionsEnum } from '../actions'
import type { HomeItem } from '../layout'
import { Strip } from './Strip'

/**
 * Strip works out the offsets of its cards from this width, so the card style has to use the same
 * number.
 */
const WIDTH = fit(160)

/** The companies behind the products. */
export const HomePartner = ({ partners }: { partners: readonly HomeItem[] }) => (
  <Strip
    {...scrolledByKeys}
    width={WIDTH}
    data={partners.flatMap(({ actionData }) =>
      actionData?.type === GeneralActionsEnum.Show ? (actionData.data?.id ?? '') : [],
    )}
    keyExtractor={(id, index) => `partner${id}${index}`}
    renderItem={({ item: id }) => (
      <View style={styles.card}>
        <Picture source={getPartnerImage(id)} width={120} height={44} label={getPartnerText(id) || id} />
      </View>
    )}
  />
)

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: fit(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Sizes.Medium,
    borderColor: Colors.AlbescentWhite,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
})
