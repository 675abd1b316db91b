import { useEffect, useState } from 'react'

import { copyToClipboard, openDeepLink } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { isWebAddress } from '@/platform/links'
import { facesForDocuments } from '@/platform/typeface'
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

/** Once, and again when the typeface is there. */
const measure = `function measure() {
  window.ReactNativeWebView.postMessage('measured:::' + document.body.scrollHeight)
}
measure();
document.fonts && document.fonts.ready.then(measure);`

/** Puts a style before all others of a document. */
const withStyle = (html: string, style: string) =>
  html.replace(
    /^\s*(<!doctype[^>]*>)?\s*(<html\b[^>]*>)?\s*(<head\b[^>]*>)?/i,
    (start) => `${start}<style>${style}</style>`,
  )

let faces: Promise<string> | undefined

/** Nothing until it is known whether documents can have the typeface. */
function useFaces() {
  const [style, setStyle] = useState<string>()
  useEffect(() => {
    faces ??= facesForDocuments().catch(() => '')
    void faces.then(setStyle)
  }, [])
  return style
}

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
  /** What the page's own script tells counts, whenever it is measured. */
  const [{ measured = 0, height = measured }, setHeights] = useState<{ measured?: number; height?: number }>(
    {},
  )
  const style = useFaces()

  function obey(message: string) {
    const { command = '', argument = '' } = readCommand(message) ?? {}
    if (command !== 'height' && command !== 'measured') void commands[command]?.(argument)
    else if (argument.trim() && Number.isFinite(Number(argument)))
      setHeights((known) => ({ ...known, [command]: Number(argument) }))
  }
  function mayLoad(address: string, isClick: boolean) {
    if (isInPlace || !isClick || !address.startsWith('http')) return true
    openPage(address)
    return false
  }

  if (style === undefined) return null
  return (
    <WebView
      html={withStyle(html, `${style}body{font-family:Montserrat,system-ui,sans-serif}`)}
      script={measure + script}
      label={label}
      onMessage={obey}
      mayLoad={mayLoad}
      isDrawnInSoftware
      style={{ height: height + SPARE_HEIGHT }}
    />
  )
}
