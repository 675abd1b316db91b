/*
 * Shows the usual sections or, for a child, a notice that the user will hold the policy. The form
 * is watched for this, so the content changes as soon as the child's birthday is entered or taken
 * back.
 */
import { StyleSheet, View } from 'react-native'

import { requiredOverEightTeen } from '@/assets/image/journey'
import { HtmlText, Picture } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { useForm, useFormValue } from '@/forms'
import { fillHtml, I18n, useLanguage } from '@/i18n'
import { Sections } from '@/sections'
import { Sizes } from '@/theme'

import { isForChild } from './age'

/** Who is insured and, for a child, who holds the policy. */
export const PersonPage = () => (useFormValue(isForChild) ? <HolderOfChild /> : <Sections />)

function HolderOfChild() {
  useLanguage()
  const person = labelText(parseLabel(useForm().get('policyHolderLanguage')), 'sysText')
  // One word for two places: "son" fills the first as it is and the second as "Son". An empty word
  // stays empty in both.
  const words = { '{%s%}': person, '{%s2%}': person.charAt(0).toUpperCase() + person.slice(1) }
  // HTML would fold plain line breaks into spaces, so they become tags, after the words are filled
  // in.
  const toLines = (text: string) => fillHtml(text, words).replaceAll('\n', '<br>')
  return (
    <View style={styles.notice}>
      <Picture source={requiredOverEightTeen} width={340} height={200} />
      <HtmlText look="pageTitle" center role="heading" html={toLines(I18n.youWillBeTheOwnerOfThisPolicy)} />
      <HtmlText look="body" center html={toLines(I18n.youWillBeTheOwnerOfThisPolicySubTile)} />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Sizes.Medium, paddingTop: Sizes.Large },
})
