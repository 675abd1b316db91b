import { useState } from 'react'

import { copyToClipboard, openDeepLink } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { isWebAddress } from '@/platform/links'
import { WebView } from '@/platform/webView'

interface HtmlPageProps {
  html: string
  /** Runs in the page once it has loaded. */
  script?: string
  /** Read out for the page, such as its title. */
  label: string
  /** Its links are followed where it stands, and not on a page of their own. */
  isInPlace?: boolean
}

/** A page may tell less than it shows, such as what opens only later. */
const SPARE_HEIGHT = 200

const tellHeight = `window.ReactNativeWebView.postMessage('height:::' + document.body.scrollHeight);`

function openPage(addressUrl: string) {
  if (isWebAddress(addressUrl)) globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
}

const commands: Readonly<Record<string, (argument: string) => unknown>> = {
  copy: copyToClipboard,
  openLink: openPage,
  openDeepLink,
}

/** What a page asks of the app: a command, ":::" and what it is about. */
export function readCommand(message: string) {
  const [command = '', argument, ...rest] = message.split(':::')
  return argument === undefined || rest.length > 0 ? undefined : { command, argument }
}

/** A document of HTML within a page of the app, as high as its content. It may come from outside. */
export function HtmlPage({ html, script = '', label, isInPlace }: HtmlPageProps) {
  const [height, setHeight] = useState(0)

  function obey(message: string) {
    const { command = '', argument = '' } = readCommand(message) ?? {}
    if (command !== 'height') void commands[command]?.(argument)
    else if (argument.trim() && Number.isFinite(Number(argument))) setHeight(Number(argument))
  }
  function mayLoad(address: string, isClick: boolean) {
    if (isInPlace || !isClick || !address.startsWith('http')) return true
    openPage(address)
    return false
  }

  return (
    <WebView
      html={html}
      script={tellHeight + script}
      label={label}
      onMessage={obey}
      mayLoad={mayLoad}
      isDrawnInSoftware
      style={{ height: height + SPARE_HEIGHT }}
    />
  )
}
