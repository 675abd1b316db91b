/*
 * Shows wallet cards full screen in a carousel, with actions for the card in front. The index
 * state joins the parts: the carousel sets it, and the actions, the opened policy and the hidden
 * Sheet follow it. To save or share, the Sheet is drawn into a base64 picture, which then goes to
 * the album or to the share dialog.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import {
  detailPolicyIconImg,
  exportBackgroundImg,
  hopitalIconImg,
  qnaIcon,
  saveIconImg,
  shareIconImg,
} from '@/assets/image/wallet'
import { ask, saveBase64ImageToAlbum, shareToFile } from '@/backend'
import {
  Button,
  Columns,
  DiscAction,
  FullScreenModal,
  Hint,
  Picture,
  Text,
  usePhoneEdges,
} from '@/components'
import { navigateToPolicyDetail } from '@/core/navigation'
import { closeQuestions, type QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { drawing } from '@/platform/drawing'
import { SCREEN_HEIGHT, SCREEN_WIDTH, Sizes, Tone } from '@/theme'

import { isDirectBilling, type PolicyCardRecord } from '../cards'
import { Carousel } from '../wallet/Carousel'
import { openHospitals, openManual } from '../wallet/documents'
import { CardBack, CardFront } from '../wallet/Faces'
import { FlipCard } from '../wallet/FlipCard'

const RATIO = 0.9
/**
 * Keeps the card's proportions of 335 to 224. On a screen 400 wide the card is 360 wide and 360 *
 * 224 / 335, about 241, high.
 */
const HEIGHT = (RATIO * SCREEN_WIDTH * 224) / 335

/** One card after the other, to be shown at a hospital, saved and shared. */
export default function WalletCard({ visible, input, onClose }: QuestionProps<'DetailWalletModal'>) {
  useLanguage()
  const { cards, isFromPolicy } = input
  const [index, setIndex] = useState(input.index)
  const sheet = useRef<ComponentRef<typeof View>>(null)
  const card = cards[index]
  // An empty list or an index beyond its end draws nothing. This return has to stay below the
  // hooks, which React needs in the same order on each render.
  if (!card) return null

  function openPolicy() {
    closeQuestions()
    navigateToPolicyDetail({ policy: cards[index]?.policy ?? {} })
  }
  // Coming from a policy, closing opens the policy of the card now in front, which after a swipe
  // may be another than the one the user left.
  const close = isFromPolicy ? openPolicy : onClose
  // Draws the Sheet, not the card on the screen, so the picture has both sides whichever way the
  // card is turned. The answer may lack data, so both callers allow for that.
  const draw = () => ask(async () => ({ data: await drawing.ofView(sheet.current) }))
  async function save() {
    const { data = '' } = await draw()
    const refusal = I18n.pleaseProvicePermissionToSaveTheImage
    await saveBase64ImageToAlbum(data, { subject: 'E-Card', refusal })
  }
  async function share() {
    const { data } = await draw()
    // Sharing takes a data URL, so the PNG prefix is put before the base64 text; saving passes the
    // bare text on.
    const url = data ? `data:image/png;base64,${data}` : ''
    await shareToFile({ url, title: I18n.insuranceECardImage, type: 'image/png' })
  }

  return (
    <FullScreenModal visible={visible} title={I18n.insuranceECardDetail} onClose={close}>
      <ScrollView contentContainerStyle={styles.page}>
        <Carousel
          count={cards.length}
          first={index}
          onFront={setIndex}
          width={RATIO * SCREEN_WIDTH}
          height={HEIGHT}
        >
          {(place) => {
            // A place without a card gives undefined, and the carousel then gets nothing to draw
            // there.
            const one = cards[place]
            return one && <FlipCard card={one} ratio={RATIO} />
          }}
        </Carousel>
        <Hint sign="again" title={I18n.tapCardToFlipSide} />
        <Columns>
          <DiscAction picture={saveIconImg} title={I18n.saveImage} onPress={() => void save()} />
          <DiscAction picture={shareIconImg} title={I18n.shareEcard} onPress={() => void share()} />
          {isDirectBilling(card) && (
            <DiscAction
              picture={hopitalIconImg}
              title={I18n.hospitalList}
              onPress={() => void openHospitals(card)}
            />
          )}
          <DiscAction picture={detailPolicyIconImg} title={I18n.policyDetail} onPress={openPolicy} />
        </Columns>
        <Button
          look="soft"
          icon={qnaIcon}
          title={I18n.userManualInsuranceECard}
          onPress={() => void openManual(card)}
        />
      </ScrollView>
      <Sheet card={card} ref={sheet} />
    </FullScreenModal>
  )
}

interface SheetProps {
  card: PolicyCardRecord
  ref: React.Ref<ComponentRef<typeof View>>
}

/** Both sides of a card as they are saved; stands beyond the screen. */
function Sheet({ card, ref }: SheetProps) {
  const { top } = usePhoneEdges()
  // collapsable={false} keeps React Native from flattening this view away on Android, where the
  // ref would then have no native view to draw. aria-hidden keeps screen readers from reading the
  // card a second time.
  return (
    <View aria-hidden ref={ref} collapsable={false} style={[styles.sheet, { paddingTop: top + Sizes.Large }]}>
      <Picture source={exportBackgroundImg} contentFit="cover" style={styles.ground} />
      <Text look="pageTitle" center>
        {I18n.insuranceECardImage}
      </Text>
      <Text look="body" center>
        {I18n.easyToUseInCaseOfEmergency}
      </Text>
      <CardFront isInPicture card={card} ratio={0.95} />
      <CardBack card={card} ratio={0.95} />
    </View>
  )
}

/**
 * The sheet is laid out at full screen size but starts 1000 points past the right edge, so it is
 * out of sight and can still be drawn. Leaving it out of the layout would give the picture nothing
 * to show.
 */
const styles = StyleSheet.create({
  page: { gap: Sizes.SemiLarge, padding: Sizes.Medium, paddingBottom: Sizes.Wide },
  sheet: {
    position: 'absolute',
    top: 0,
    left: SCREEN_WIDTH + 1000,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    alignItems: 'center',
    gap: Sizes.Medium,
    backgroundColor: Tone.surface,
  },
  ground: { ...StyleSheet.absoluteFill, width: SCREEN_WIDTH, height: SCREEN_HEIGHT },
})
