import { StyleSheet, View } from 'react-native'

import { uniq } from '@/core/lists'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { fit, Tone } from '@/theme'

import { HtmlText } from '../HtmlText'
import { Press } from '../Press'
import { Rows } from '../rows'
import { SectionTitle } from '../SectionTitle'
import { Text } from '../Text'

interface SuggestionsProps {
  suggestionsSearch: readonly string[]
  /** What has been typed. */
  keyMatched: string
  /** Marks what has been typed in small and capital letters alike. */
  ignoresCase?: boolean
  onPresSearch: (keyword: string) => void
}

/** Words to search for while somebody is typing; the last row takes what has been typed. */
export function SuggestionsScreenComponent({
  suggestionsSearch,
  keyMatched,
  ignoresCase,
  onPresSearch,
}: SuggestionsProps) {
  useLanguage()
  return (
    <View>
      <SectionTitle isFirst title={I18n.suggestions} />
      <Rows>
        {uniq(suggestionsSearch).map((suggestion) => (
          <Press key={suggestion} onPress={() => onPresSearch(suggestion)} style={styles.row}>
            <HtmlText look="body" html={markWords(suggestion, [keyMatched.trim()], { ignoresCase })} />
          </Press>
        ))}
        <Press onPress={() => onPresSearch(keyMatched)} style={styles.row}>
          <Text look="body" color={Tone.link}>
            {I18n.searchFor}
            <Text bold>{fill(I18n.pointNext, { '{%s%}': keyMatched })}</Text>
          </Text>
        </Press>
      </Rows>
    </View>
  )
}

const styles = StyleSheet.create({ row: { minHeight: fit(60), justifyContent: 'center' } })
