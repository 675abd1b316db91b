/*
 * Shows one question as a page: title, picture and the answer as an HTML document. The answer is a
 * fragment, which is wrapped into a whole document with the app's colours before HtmlPage gets it.
 * A missing question still gives a page, with a notice in place of the answer.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { planDetailBanner } from '@/assets/image/banner'
import type { FaqQuestion } from '@/backend'
import { Header, HtmlPage, Picture, Screen, Text } from '@/components'
import { settings } from '@/core/settings'
import { useLanguage } from '@/i18n'
import { SCREEN_WIDTH, Sizes, Tone } from '@/theme'

/**
 * Stands only for a missing question; one that is there but has no answerHtml gives an empty body.
 */
const NOT_FOUND = '<p style="text-align:center">FAQ Not found!</p>'

/**
 * Built once when the module loads. Images are held to the width of the page, so that wide ones
 * don't make it scroll sideways.
 */
const style = `body{margin:0;font:14px/1.5 Montserrat,system-ui,sans-serif;color:${Tone.text}}
img{max-width:100%;height:auto}a{color:${Tone.link}}`

const documentOf = (content: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>FAQ</title>
<style>${style}</style><body>${content}</body>`

interface AnswerProps {
  question: FaqQuestion | undefined
  /** Its links are followed where it stands. */
  isInPlace?: boolean
}

/** One question with all there is to say about it. */
export function Answer({ question, isInPlace }: AnswerProps) {
  useLanguage()
  // Set when the banner fails to load; the next render then takes planDetailBanner, as it does for
  // a question without a bannerURL.
  const [hasNoPicture, setHasNoPicture] = useState(false)
  const { answerHtml, bannerURL } = question ?? {}
  const title = question?.question ?? ''
  const picture =
    bannerURL && !hasNoPicture ? { uri: `${settings.S3_FRONT_END_RESOURCE}/${bannerURL}` } : planDetailBanner
  return (
    <Screen isPaper header={<Header />}>
      <Text look="pageTitle" style={styles.title}>
        {title}
      </Text>
      <Picture
        source={picture}
        contentFit="cover"
        onFailed={() => setHasNoPicture(true)}
        style={styles.picture}
      />
      <HtmlPage
        html={documentOf(question ? (answerHtml ?? '') : NOT_FOUND)}
        label={title}
        isInPlace={isInPlace}
      />
    </Screen>
  )
}

/**
 * The picture's height is fixed at 9/16 of the screen's width, 202.5 for a width of 360, so the
 * text below doesn't move when it loads.
 */
const styles = StyleSheet.create({
  title: { marginTop: Sizes.SemiLarge, marginBottom: Sizes.Medium },
  picture: {
    width: '100%',
    height: (SCREEN_WIDTH * 9) / 16,
    marginBottom: Sizes.Medium,
    borderRadius: Sizes.Medium,
  },
})
