import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { globalGoBack, globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, IS_WINDOW_LOW, PILL_RADIUS, Shadows, Sizes } from '@/theme'

import { Cloth } from './Cloth'
import { Disc } from './Disc'
import { useEdges } from './edges'
import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'
import { useWayBack } from './useWayBack'

/** The band at the top of a screen; its controls stand in a row at its foot. */
export function CustomHeader({ fades, children }: { fades?: boolean; children?: ReactNode }) {
  const { top } = useEdges()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Cloth ground="Coral" top={6} fades={fades} />
      <View style={styles.row}>{children}</View>
    </View>
  )
}

interface HeaderProps {
  isHiddenBack?: boolean
  /** In place of going back one screen. */
  onBack?: () => void
  /** Between "Back" and what stands at the end, such as a search field; "Back" is then the disc alone. */
  middle?: ReactNode
  /** At the right: `SupportPill`, `HeaderAction` or both. */
  end?: ReactNode
  /** The cloth goes on below it, beside words. */
  fades?: boolean
}

/** The header of most screens. */
export function Header({ isHiddenBack, onBack, middle, end, fades }: HeaderProps) {
  return (
    <CustomHeader fades={fades}>
      {!isHiddenBack && <HeaderBack onPress={onBack} isDiscAlone={!!middle} />}
      <View style={styles.middle}>{middle}</View>
      {end}
    </CustomHeader>
  )
}

export function HeaderBack({
  onPress = globalGoBack,
  isDiscAlone,
}: {
  onPress?: () => void
  isDiscAlone?: boolean
}) {
  useLanguage()
  useWayBack(onPress)
  return (
    <Press name={I18n.back} onPress={onPress} style={styles.back}>
      <Disc size={40} color={Colors.White}>
        <Sign name="back" size={22} strip={2.4} />
      </Disc>
      {!isDiscAlone && (
        <Text look="amount" white style={Shadows.words}>
          {I18n.back}
        </Text>
      )}
    </Press>
  )
}

/** Words at the right of a header, such as "Cancel". */
export function HeaderAction({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Press onPress={onPress}>
      <Text look="amount" white style={Shadows.words}>
        {title}
      </Text>
    </Press>
  )
}

const openSupport = () => globalNavigate(ScreenEnum.HelpCenterSetting)

export function SupportPill({ onPress = openSupport }: { onPress?: () => void }) {
  useLanguage()
  return (
    <Press onPress={onPress} style={styles.support}>
      <Sign name="help" size={20} color={Colors.White} />
      <Text look="label" bold white>
        {I18n.support}
      </Text>
    </Press>
  )
}

interface BankTransferNavBarProps {
  onCustomGoBack?: () => void
}

/** Lies over the ground of its screen, which stands in the partner's colours. */
export function BankTransferNavBar({ onCustomGoBack }: BankTransferNavBarProps) {
  useLanguage()
  const { top } = useEdges()
  return (
    <View style={[styles.header, styles.clear, { paddingTop: top }]}>
      <View style={styles.row}>
        <HeaderBack onPress={onCustomGoBack} isDiscAlone />
        <Text look="pageTitle" white center style={styles.middle}>
          {I18n.bankTransfer}
        </Text>
        <SupportPill />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    minHeight: fit(IS_WINDOW_LOW ? 64 : 104),
    justifyContent: 'flex-end',
    paddingBottom: fit(10),
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.Coral,
  },
  clear: { backgroundColor: Colors.Transparent },
  row: { minHeight: fit(40), flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  middle: { flex: 1 },
  back: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  support: {
    height: Sizes.ExtraLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Light,
    paddingHorizontal: Sizes.Medium,
    borderRadius: PILL_RADIUS,
    backgroundColor: Colors.Flamingo,
  },
})
