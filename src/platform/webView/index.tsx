import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'

import { isWebAddress } from '../links/addresses'
import { addBridge, withBridge } from './frame'
import { readLink } from './linkMessage'
import { readScroll, scrollEvent } from './scroll'
import type { WebViewProps } from './types'

export type * from './types'

const fill: CSSProperties = { border: 0, height: '100%', width: '100%' }

// A document of our own may hold texts from anywhere, so its scripts run cut off from the app.
const DOCUMENT_RIGHTS = 'allow-scripts'
// A page keeps its own address and what it stores there; it cannot take over the window.
const PAGE_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals'

function Frame(props: WebViewProps) {
  const { html = '', isStill, script = '', label, onLoading, onAddress, onScroll, onMessage, mayLoad } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [address, setAddress] = useState(props.address)
  const [isRefused, setRefused] = useState(false)

  const startLoading = useEffectEvent(() => onLoading?.(true))
  useEffect(() => startLoading(), [])

  useEffect(() => {
    const follow = (link: string) => {
      if (mayLoad?.(link, true) === false || !isWebAddress(link)) return
      onLoading?.(true)
      setAddress(link)
    }
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return
      const link = readLink(data)
      const scroll = readScroll(data)
      if (link !== undefined) follow(link)
      else if (scroll) onScroll?.(scroll)
      else onMessage?.(data)
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  })

  function onPageLoad(page: Document | null) {
    const shown = page?.location.href ?? address ?? ''
    if (shown !== address && mayLoad?.(shown, false) === false) {
      setRefused(true)
      return
    }
    onAddress?.(shown)
    if (page) addBridge(page, script)
    // A page from elsewhere doesn't tell how far it is scrolled, so it counts as seen whole.
    else onScroll?.(scrollEvent(0, 1, 1))
  }

  if (isRefused) return null
  return (
    <iframe
      {...(address ? { src: address } : { srcDoc: isStill ? html : withBridge(html, script) })}
      key={address}
      sandbox={isStill ? '' : address ? PAGE_RIGHTS : DOCUMENT_RIGHTS}
      ref={frame}
      title={label}
      style={fill}
      onLoad={({ currentTarget }) => {
        onLoading?.(false)
        if (address) onPageLoad(currentTarget.contentDocument)
      }}
    />
  )
}

export function WebView(props: WebViewProps) {
  const { address = '', html, style } = props
  const hasContent = html !== undefined || isWebAddress(address)
  return <View style={style}>{hasContent && <Frame key={html ?? address} {...props} />}</View>
}
