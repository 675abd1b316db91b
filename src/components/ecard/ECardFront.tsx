/*
 * Draws the front of an insurance card: logo and names at the head, rows of labels and values
 * below, the address in a strip at the foot and up to two labels at the right edge. ECardFace
 * takes the look, works out the scale and hands back `measure`, which turns units of a 335 wide
 * card into drawn sizes, so the contents grow and shrink with the card. Head and rows follow each
 * other in the normal flow, while the strip and the edge labels are placed absolutely and take no
 * room from them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { baoMinhLogoCard, cardBackgroundImage, personIcon } from '@/assets/image/wallet'
import { Colors } from '@/theme'

import { Picture } from '../Picture'
import { Text } from '../Text'
import { ECardFace, type ECardLook, type Measure } from './ECardFace'

interface ECardFrontProps extends ECardLook {
  /** Who insures. */
  company: string
  /** One entry for each line. */
  cardName: readonly string[]
  /**
   * The label is also the React key, so no two rows of a card may share one.
   */
  rows: readonly { label: string; value: string }[]
  /**
   * Left out together with its margin when empty.
   */
  note?: string
  /** Where the insurer is reached, one entry for each line. */
  address: readonly string[]
  /** What the card can do. */
  kind?: string
  /** Who the insured is to the policy holder. */
  relation?: string
}

/** The side of an insurance card that is shown at a hospital. */
export const ECardFront = ({
  company,
  cardName,
  rows,
  note,
  address,
  kind,
  relation,
  ...look
}: ECardFrontProps) => (
  <ECardFace {...look} picture={cardBackgroundImage}>
    {(measure) => {
      // Ties the line height to the size at 1.3 times. On a card drawn 670 wide the scale is 2, so
      // words(10) gives a size of 20 and a height of 26.
      const words = (size: number) => ({ white: true, size: measure(size), height: measure(size * 1.3) })
      // Later siblings lie over earlier ones, so the strip and the edge labels come after the head
      // and the rows.
      return (
        <>
          <View
            style={[
              styles.head,
              { gap: measure(9), padding: measure(15), paddingTop: measure(18), paddingBottom: measure(11) },
            ]}
          >
            <View style={[styles.logo, { borderRadius: measure(6), padding: measure(4) }]}>
              <Picture source={baoMinhLogoCard} style={{ width: measure(42), height: measure(25) }} />
            </View>
            <View>
              <Text {...words(8)}>{company}</Text>
              <Text bold {...words(11)}>
                {cardName.join('\n')}
              </Text>
            </View>
          </View>
          <View style={{ paddingHorizontal: measure(15) }}>
            {rows.map(({ label, value }) => (
              <View key={label} style={styles.row}>
                <Text {...words(10)} style={styles.label}>
                  {label}
                </Text>
                <Text {...words(10)}>:{'  '}</Text>
                <Text {...words(10)} style={styles.value}>
                  {value}
                </Text>
              </View>
            ))}
            {note ? (
              <Text bold center {...words(8)} style={{ marginTop: measure(5) }}>
                {note}
              </Text>
            ) : null}
          </View>
          <View style={[styles.address, { height: measure(46) }]}>
            <Text center {...words(7)}>
              {address.join('\n')}
            </Text>
          </View>
          {kind ? (
            <EdgeLabel measure={measure} top={32} color="rgba(255, 255, 255, 0.15)">
              <Text bold transform="uppercase" {...words(10)}>
                {kind}
              </Text>
            </EdgeLabel>
          ) : null}
          {relation ? (
            <EdgeLabel measure={measure} top={62} color="rgba(0, 0, 0, 0.3)">
              <Picture source={personIcon} style={{ width: measure(8), height: measure(11) }} />
              <Text bold {...words(10)}>
                {relation}
              </Text>
            </EdgeLabel>
          ) : null}
        </>
      )
    }}
  </ECardFace>
)

interface EdgeLabelProps {
  measure: Measure
  /**
   * In units of the 335 wide card; EdgeLabel measures it itself, so pass the bare number.
   */
  top: number
  color: string
  children: ReactNode
}

/** Comes in from the card's right edge. */
function EdgeLabel({ measure, top, color, children }: EdgeLabelProps) {
  const corner = measure(20)
  // No height is set: one line of size 10 is 13 units high, and with 5 above and below the label
  // takes 23. The one at 32 thus ends at 55, clear of the one at 62.
  const room = {
    gap: measure(5),
    paddingVertical: measure(5),
    paddingLeft: measure(12),
    paddingRight: measure(8),
  }
  return (
    <View
      style={[
        styles.edgeLabel,
        room,
        {
          top: measure(top),
          borderTopLeftRadius: corner,
          borderBottomLeftRadius: corner,
          backgroundColor: color,
        },
      ]}
    >
      {children}
    </View>
  )
}

/**
 * Labels take a fixed share of the row, so the colons line up, and a long value wraps within its
 * own column.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  logo: { backgroundColor: Colors.White },
  row: { flexDirection: 'row' },
  label: { width: '35%' },
  value: { flex: 1 },
  address: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  edgeLabel: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center' },
})
