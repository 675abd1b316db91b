/*
 * Holds one phone line for as long as the calling screen is mounted and turns its events into the
 * state of the talk. Opening the line leads to the microphone request and then to the first call;
 * the screen can call again, decline, or switch mute and speaker.
 */
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'

import { PermissionsSettingService } from '@/backend'
import type { ScreenParams } from '@/core/navigation/params'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'
import { openLine, type Line } from '@/platform/calls'

import { follow } from './talk'

type Mark = 'mute' | 'speaker'

/** Calls the consultants at once, and hangs up when the screen that asks goes. */
export function useCall(about: ScreenParams['Tel4VnDialCallScreen']) {
  const [talk, tell] = useReducer(follow, 'starting')
  const [switchedOn, setSwitchedOn] = useState<readonly Mark[]>([])
  // A ref, since the line is used by handlers but never drawn. It is undefined while no line is
  // open, and calls on it are then skipped.
  const line = useRef<Line>(undefined)

  function call() {
    tell('begin')
    line.current?.call(settings.DEFAULT_CALL_CENTER_CS, [
      `X-TAV-process-id: ${about.process_id}`,
      `X-TAV-product-id: ${about.product_id}`,
      `X-TAV-product-product-name: ${about.product_name}`,
      `X-TAV-product-insurer-name: ${about.insurer_name}`,
    ])
  }
  // As an effect event it reads the latest purchase data without making the effect depend on it;
  // otherwise a new object in about would close the line and call anew.
  const begin = useEffectEvent(async () => {
    // Refused, the call is tried all the same.
    await PermissionsSettingService.requestPermission('microphone', true)
    // If the screen went while the permission was being asked, line.current is undefined by now
    // and nobody is called.
    call()
  })

  const { extension } = about
  useEffect(() => {
    const opened = openLine({
      extension,
      password: settings.SIP_VOIP_SECRET,
      address: settings.TEL4_VOIP_WEB_SOKET.replace(/^http/, 'ws'),
      domain: settings.SIP_DOMAIN,
      notice: { title: I18n.teleConsult, text: I18n.callInProgress },
      onEvent: tell,
    })
    line.current = opened
    void begin()
    return () => {
      line.current = undefined
      opened.close()
    }
  }, [extension])

  return {
    talk,
    call,
    decline() {
      // Told before hanging up: an "ended" that follows then finds "over" and stays there. From
      // "ringing" it would otherwise count as "failed".
      tell('decline')
      line.current?.hangUp()
    },
    switchedOn,
    turn(mark: Mark) {
      // Decided once, so that the list and the line agree: with only "speaker" on, turning "mute"
      // gives both marks and setMuted(true).
      const isOn = !switchedOn.includes(mark)
      setSwitchedOn(isOn ? [...switchedOn, mark] : switchedOn.filter((other) => other !== mark))
      if (mark === 'mute') line.current?.setMuted(isOn)
      else line.current?.setLoud(isOn)
    },
  }
}
