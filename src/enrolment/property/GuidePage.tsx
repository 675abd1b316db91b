import { Button, Header, HtmlText, Picture, Screen, Stack, Text, type PictureHandle } from '@/components'
import { I18n, markWords, useLanguage, type TextKey } from '@/i18n'

interface Guide {
  title: string
  picture: PictureHandle
  /** A text with markup, a paragraph in each line. */
  note: string
  action: TextKey
  /** What the phone may ask, and the words of it that matter. */
  permission: readonly [text: TextKey, mark: TextKey]
  onPress: () => Promise<void>
}

/** Shows what a picture must look like before it is made. */
export function GuidePage({ title, picture, note, action, permission, onPress }: Guide) {
  useLanguage()
  const [text, mark] = permission
  return (
    <Screen
      isPaper
      header={<Header />}
      foot={
        <>
          <Button title={I18n[action]} onPress={onPress} />
          <HtmlText look="note" center html={markWords(I18n[text], [I18n[mark]], { ignoresCase: true })} />
        </>
      }
    >
      <Stack isFirst>
        <Text role="heading" look="pageTitle">
          {title}
        </Text>
        <Picture source={picture} width={358} height={250} />
        <Text look="name">{I18n.noteColon}</Text>
        {note.split('\n').map((line, index) => (
          <HtmlText key={index} look="body" html={line.trim()} />
        ))}
      </Stack>
    </Screen>
  )
}
