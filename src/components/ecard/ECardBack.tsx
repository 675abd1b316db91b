import { StyleSheet, View } from 'react-native'

import { walletCardBackSideImg } from '@/assets/image/wallet'

import { HtmlText } from '../HtmlText'
import { Text } from '../Text'
import { ECardFace, type ECardLook } from './ECardFace'

interface ECardBackProps extends ECardLook {
  /** Where claims go, one entry for each line; may hold markup. */
  claims: readonly string[]
  /** Who sold the policy, below a line of its own. */
  agent: readonly string[]
  foot?: string
}

/** The side of an insurance card that says whom to call. */
export const ECardBack = ({ claims, agent, foot, ...look }: ECardBackProps) => (
  <ECardFace {...look} picture={walletCardBackSideImg}>
    {(measure) => {
      const words = { white: true, center: true, size: measure(10), height: measure(13) }
      return (
        <>
          <View style={{ paddingTop: measure(20), paddingHorizontal: measure(15) }}>
            {claims.map((line, index) => (
              <HtmlText key={index} {...words} html={line} />
            ))}
            <View style={[styles.line, { marginVertical: measure(8), marginHorizontal: measure(60) }]} />
            {agent.map((line, index) => (
              <HtmlText key={index} {...words} html={line} />
            ))}
          </View>
          {foot ? (
            <View style={[styles.foot, { height: measure(46) }]}>
              <Text bold {...words}>
                {foot}
              </Text>
            </View>
          ) : null}
        </>
      )
    }}
  </ECardFace>
)

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, justifyContent: 'center' },
})
