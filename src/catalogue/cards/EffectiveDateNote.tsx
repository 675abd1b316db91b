/*
 * Shows a note about the effective date with an info sign that opens a tooltip. A press measures
 * where the sign stands in the window, and the answer is stored as the tooltip's place. That one
 * state also says whether the tooltip is visible, so position and visibility can't disagree.
 */
import { useRef, useState, type ComponentRef } from 'react'
import type { StyleProp, View, ViewStyle } from 'react-native'

import { effectiveDateIcon } from '@/assets/image/icon'
import { CommonToolTip, Press, Sign, Text } from '@/components'
import { I18n, markWords } from '@/i18n'
import { fit } from '@/theme'

import { PlanNote } from './PlanNote'

interface ToolTipEffectDateInfoProps {
  isRendered: boolean
  /** In place of the box that the note stands in on a card. */
  customStyle?: StyleProp<ViewStyle>
}

/** Tells that the buyer may choose the day from which the policy holds. */
export function ToolTipEffectDateInfo({ isRendered, customStyle }: ToolTipEffectDateInfoProps) {
  const info = useRef<ComponentRef<typeof View>>(null)
  // Undefined means hidden; closing the tooltip clears it, and the next press measures again, as
  // the card may have scrolled.
  const [place, setPlace] = useState<{ x: number; y: number }>()
  // Stands after the hooks, which have to run in the same order whether or not the note is shown.
  if (!isRendered) return null
  const { effectDateHighlighted, youCanAdjustTheEffectiveDate } = I18n
  return (
    <PlanNote
      icon={effectiveDateIcon}
      html={markWords(youCanAdjustTheEffectiveDate, [effectDateHighlighted])}
      style={customStyle}
    >
      <Press
        ref={info}
        name={effectDateHighlighted}
        onPress={() => info.current?.measureInWindow((x, y) => setPlace({ x, y }))}
      >
        <Sign name="info" size={20} />
      </Press>
      <CommonToolTip
        isVisible={!!place}
        tooltipPX={place?.x ?? 0}
        tooltipPY={place?.y ?? 0}
        dynamicHeight={fit(64)}
        onHideModal={() => setPlace(undefined)}
        contentView={
          <>
            <Text look="name">{effectDateHighlighted}</Text>
            <Text look="note">{I18n.theDayYourPolicyWillBeActivated}</Text>
          </>
        }
      />
    </PlanNote>
  )
}
