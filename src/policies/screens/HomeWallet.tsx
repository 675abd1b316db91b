/*
 * Shows the user's insurance cards as a pile to leaf through or as a list. The policies come from
 * the store, `cardsOf` makes cards of them and `filterCards` narrows these to `shown`, on which
 * pile, rows and detail modal all work, so that an index means the same card in each. The page is
 * one `List`: its header holds the banner, the filters and the pile, and it has no rows in the
 * pile view. A card that the route names is looked for among the unfiltered cards instead.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import {
  creditCardImg,
  detailPolicyImg,
  emptyCardImg,
  iconListImg,
  polygon,
  qnaIcon,
  searchCardImg,
  userIcon,
  walletIconImge,
} from '@/assets/image/wallet'
import { OfflineSettingSelector } from '@/backend'
import {
  Button,
  Chip,
  Columns,
  DiscAction,
  Hint,
  List,
  Message,
  Missing,
  Picture,
  Press,
  Screen,
  SearchBottomSheet,
  useEdges,
  useFresh,
} from '@/components'
import { PlateBanner } from '@/components/banners'
import { findBy } from '@/core/lists'
import { globalNavigate, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { choicesOf } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { fit, SCREEN_WIDTH, Sizes, Tone } from '@/theme'

import { ANYBODY, cardsOf, filterCards, type PolicyCardRecord } from '../cards'
import { PolicyService } from '../service'
import { PolicySelectors } from '../state'
import { CardRow } from '../wallet/CardRow'
import { CardSearch } from '../wallet/CardSearch'
import { Carousel } from '../wallet/Carousel'
import { openManual } from '../wallet/documents'
import { CardFront } from '../wallet/Faces'

/** Its customers find a manual for their cards. */
const INSURER_WITH_MANUAL = 'BMI'

const load = () => PolicyService.getPolicyCards()
const openHome = () => resetNavigation(ScreenEnum.Main)
const getPolicy = () => globalNavigate(ScreenEnum.Main)

/** The insurance cards of the user's policies, one for everybody insured. */
export default function HomeWallet() {
  useLanguage()
  // The value is dropped: the call makes the page render again when the configuration of the cards
  // changes.
  useRootSelector(OfflineSettingSelector.eCardConfigurationSelector)
  const { productId } = useParams<'HomeWallet'>()
  const policies = useRootSelector(PolicySelectors.policyCardsSelector)
  // Memoized because the effect in `useOpening` runs whenever this array is a new one.
  const cards = useMemo(() => cardsOf(policies), [policies])
  const { bottom } = useEdges()
  const [filter, setFilter] = useState({ relation: ANYBODY, isDirectBilling: false })
  const [isList, setList] = useState(false)
  const [isSearching, setSearching] = useState(false)
  // While the carousel reports a hold, the list around it doesn't scroll, so the two don't both
  // follow one finger.
  const [isHeld, setHeld] = useState(false)
  const shown = useMemo(() => filterCards(cards, filter), [cards, filter])
  // Another choice of cards is another pile, seen from its top.
  const pile = shown.map(({ key }) => key).join()
  // The index is kept together with the pile in which it was seen.
  const [seen, setSeen] = useState({ pile, index: 0 })
  // An index from another pile doesn't count. If the keys were "a,b,c" with index 2 and a filter
  // leaves "a,c", the piles differ and `front` is 0 in that same render, instead of pointing past
  // the end.
  const front = seen.pile === pile ? seen.index : 0
  useFresh(!!policies, load)
  useOpening(cards)

  // Hands over `shown` with the index, because the index was counted among the filtered cards.
  const open = (index: number) =>
    void askUser('DetailWalletModal', { cards: shown, index, isFromPolicy: !!productId })

  return (
    <Screen isPaper isStill header={<View />}>
      <List
        data={isList ? shown : []}
        keyExtractor={({ key }) => key}
        renderItem={({ item, index }) => (
          <View style={styles.row}>
            <CardRow card={item} onPress={() => open(index)} />
          </View>
        )}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        windowSize={5}
        scrollEnabled={!isHeld}
        contentContainerStyle={{ paddingBottom: bottom + Sizes.Large }}
        ListHeaderComponent={
          <>
            <PlateBanner
              icon={walletIconImge}
              title={I18n.myWallet}
              text={policies && `${shown.length} ${I18n.eCardsAreActive}`}
              onBack={openHome}
            />
            <View style={styles.paper}>
              <Filters
                filter={filter}
                onChange={(next) => setFilter({ ...filter, ...next })}
                isList={isList}
                onList={setList}
              />
              {!policies && <Missing load={load} />}
              {policies && !cards.length && <NoCards />}
              {!!cards.length && !shown.length && (
                <Message picture={emptyCardImg} title={I18n.noResultCard} />
              )}
              {!isList && shown.length > 0 && (
                <>
                  <Carousel
                    key={pile}
                    isPile
                    count={shown.length}
                    onFront={(index) => setSeen({ pile, index })}
                    onHold={setHeld}
                    width={CARD.width}
                    height={CARD.height}
                  >
                    {(index, isInFront) => {
                      // Nothing is drawn for an index without a card. A press opens `front` and
                      // not `index`, so touching a card further back still opens the one on top.
                      const card = shown[index]
                      return (
                        card && (
                          <Press onPress={() => open(front)}>
                            <CardFront card={card} ratio={CARD.ratio} isBehind={!isInFront} />
                          </Press>
                        )
                      )
                    }}
                  </Carousel>
                  <Hint sign="scroll" title={I18n.scrollToBrowse} />
                </>
              )}
            </View>
          </>
        }
        ListFooterComponent={
          cards.length ? (
            <View style={styles.tools}>
              <Columns>
                <DiscAction
                  picture={searchCardImg}
                  title={I18n.searchCard}
                  onPress={() => setSearching(true)}
                />
                <DiscAction picture={detailPolicyImg} title={I18n.getNewPolicy} onPress={getPolicy} />
              </Columns>
              {!isList && <Manual card={shown[front]} />}
            </View>
          ) : undefined
        }
      />
      <CardSearch visible={isSearching} onClose={() => setSearching(false)} />
    </Screen>
  )
}

/** Opens the card of the policy that led here, once. */
function useOpening(cards: readonly PolicyCardRecord[]) {
  const { productId } = useParams<'HomeWallet'>()
  const awaited = useRef(productId)
  useEffect(() => {
    // The param is called `productId` but is compared with the insurer's policy number. Where a
    // policy has several cards, the first of them opens.
    const index = awaited.current
      ? cards.findIndex(({ policy }) => policy.carrierPolicyNumber === awaited.current)
      : -1
    // The number stays awaited while its card is missing, so a later load can still open it.
    if (index === -1) return
    // Without this, the next load would make new `cards` and open the modal again.
    awaited.current = undefined
    // The index was counted in all cards, so these go along and not the filtered ones.
    void askUser('DetailWalletModal', { cards, index, isFromPolicy: true })
  }, [cards])
}

/**
 * Taken from the parameter of `filterCards`, so that the chips can't set a field that the filter
 * doesn't know.
 */
type Filter = Parameters<typeof filterCards>[1]
/**
 * `onChange` takes only the fields that change. The page lays them over its current filter, so
 * choosing a person leaves direct billing as it was.
 */
interface FiltersProps {
  filter: Filter
  onChange: (change: Partial<Filter>) => void
  isList: boolean
  onList: (isList: boolean) => void
}

/**
 * The chips keep no choice of their own, only whether the sheet is open. The second chip shows the
 * name of the chosen relation, or `I18n.all` where the relations don't hold its id, as when they
 * are empty.
 */
function Filters({ filter, onChange, isList, onList }: FiltersProps) {
  const [isOpen, setOpen] = useState(false)
  const relations = choicesOf(useRootSelector(OfflineSettingSelector.eCardRelationshipSelector))
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.filters}
        contentContainerStyle={styles.chips}
      >
        <Chip
          title={I18n.directBilling}
          isSelected={filter.isDirectBilling}
          onPress={() => onChange({ isDirectBilling: !filter.isDirectBilling })}
        />
        <Chip
          title={findBy(relations, 'id', filter.relation)?.name ?? I18n.all}
          icon={userIcon}
          onPress={() => setOpen(true)}
        >
          <Picture source={polygon} width={10} height={7} />
        </Chip>
        <Chip
          title={isList ? I18n.cardView : I18n.listView}
          icon={isList ? creditCardImg : iconListImg}
          onPress={() => onList(!isList)}
        />
      </ScrollView>
      <SearchBottomSheet
        visible={isOpen}
        title={I18n.filterByInsuredPerson}
        data={relations}
        currentId={filter.relation}
        select={({ id }) => onChange({ relation: id })}
        onClose={() => setOpen(false)}
      />
    </>
  )
}

/**
 * Stands only where the policies are known and give no card at all; a filter that leaves nothing
 * has a message of its own.
 */
const NoCards = () => (
  <Message
    picture={emptyCardImg}
    title={I18n.titleEmptyCard}
    text={I18n.subTitleEmptyCard}
    answers={[{ title: I18n.getNewPolicy, onPress: getPolicy }]}
  />
)

/**
 * The button depends on the active policies and not on the cards: one policy of that insurer is
 * enough, and while these policies aren't known there is no button. `card` is undefined if the
 * filter leaves none.
 */
function Manual({ card }: { card: PolicyCardRecord | undefined }) {
  const active = useRootSelector(PolicySelectors.policyDataSelector)?.active?.activePolicy
  if (!active?.some(({ insurerId }) => insurerId === INSURER_WITH_MANUAL)) return null
  return (
    <Button
      look="soft"
      icon={qnaIcon}
      title={I18n.userManualInsuranceECard}
      onPress={() => void openManual(card)}
    />
  )
}

const ratio = 0.92
/**
 * Keeps the proportion of 335 to 224 at 92 % of the screen's width: on a screen 400 wide the card
 * is 368 wide and 368 × 224 / 335, about 246, high.
 */
const CARD = { ratio, width: ratio * SCREEN_WIDTH, height: (ratio * SCREEN_WIDTH * 224) / 335 }

/**
 * `paper` moves up by `fit(20)`, so its rounded corners lie over the banner. `filters` takes back
 * the side padding of `paper` and `chips` adds it again inside the scroll view: the first chip
 * lines up with the rest, yet the chips scroll to the edges.
 */
const styles = StyleSheet.create({
  paper: {
    gap: Sizes.SemiLarge,
    marginTop: -fit(20),
    paddingTop: Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
    borderTopLeftRadius: Sizes.Large,
    borderTopRightRadius: Sizes.Large,
    backgroundColor: Tone.surface,
  },
  // From edge to edge.
  filters: { marginHorizontal: -Sizes.Medium },
  chips: { gap: Sizes.Light, paddingHorizontal: Sizes.Medium },
  row: { paddingHorizontal: Sizes.Medium },
  tools: { gap: Sizes.SemiLarge, padding: Sizes.Medium, paddingTop: Sizes.SemiLarge },
})
