import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isAndroid } from '@/platform/operating-system';
import { selectFocusedText } from '@/platform/text-selection';
import { verticalScrollOnly } from '@/platform/touch-action';
import { PressShield } from '@/ui/touchable/PressShield';
import { BetBasket } from '../card-list/BetBasket';
import { selectMakeBetRequestLoading } from '../selectors/errors';
import { selectBasketCards, selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectBasketBetTypeTab } from '../selectors/slip';
import { basketProviderActions } from '../state/slice';
import { type EBetTypes, LEAST_OUTCOMES, LIST_BET_TYPES, LIST_INDEXES } from '../vocabulary/bet-types';
import { TotalRate } from './TotalRate';
import { usePages } from './usePages';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

/** Shows one card for each outcome. For single bets, each card has its own stake field. */
export const BetList = ({ betTypeTab }: { betTypeTab: EBetTypes }) => {
  const { list, doubleTap, scrollTo, stayInPlace, onLayout, onScroll } = useScrollAboveKeyboard();
  const cards = useAppSelector(selectBasketCards);
  return (
    <View style={styles.fill}>
      <ScrollView
        ref={list}
        onLayout={onLayout}
        onScroll={onScroll}
        onScrollBeginDrag={stayInPlace}
        // Browsers never call `onScrollBeginDrag`. When a finger starts to scroll, they cancel its pointer.
        onPointerCancel={stayInPlace}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // Let the user swipe to another bet type also beside and below the cards.
        style={verticalScrollOnly}
        contentContainerStyle={[styles.cards, betTypeTab === 'Express' && styles.aboveRate]}
      >
        {cards.map((card) => (
          <BetBasket key={card.id} {...card} input={betTypeTab === 'Ordinar'} scrollTo={scrollTo} />
        ))}
      </ScrollView>
      {/* The list scrolls when a stake field gets the focus. Ignore the second tap of a double tap, because it
          would hit another card. */}
      {doubleTap && (
        <PressShield
          key={doubleTap.focusedAt}
          duration={doubleTap.left}
          keepsFocus
          onPress={selectFocusedText}
        />
      )}
    </View>
  );
};

/** Returns the bet types that are possible with this number of outcomes. The bet slip has one page for each of them. */
export const createBasketList = (count: number): EBetTypes[] =>
  LIST_BET_TYPES.filter((betType) => count >= LEAST_OUTCOMES[betType]);

/**
 * Shows the outcomes in the bet slip. Each bet type, such as accumulator, has its own page, and the user can swipe from
 * one page to the next.
 */
export const BasketList = () => {
  const dispatch = useAppDispatch();
  const betType = useAppSelector(selectBasketBetTypeTab);
  const pages = createBasketList(useAppSelector(selectBasketOutcomesLength));
  const canTurn = !useAppSelector(selectMakeBetRequestLoading);
  const { drag, ASPages, width, isVisible } = usePages({
    index: Math.min(LIST_INDEXES[betType], pages.length - 1),
    count: pages.length,
    canTurn,
    onTurn: (index) => {
      const betTypeTab = pages[index];
      if (betTypeTab) dispatch(basketProviderActions.handleBetTypeTabChangeMobile({ betTypeTab }));
    },
  });
  // Make the row as wide as its pages on Android, which only scrolls lists that lie inside the bounds of their parents.
  const rowWidth = isAndroid && { width: width * pages.length };
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={styles.frame}>
        <Animated.View style={[styles.pages, rowWidth, ASPages]}>
          {pages.map((page, index) => (
            <View key={page} style={{ width }}>
              {isVisible(index) && <BetList betTypeTab={page} />}
            </View>
          ))}
        </Animated.View>
        {betType === 'Express' && (
          <View style={styles.rate}>
            <TotalRate />
          </View>
        )}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  rate: { position: 'absolute', bottom: 8, alignSelf: 'center', pointerEvents: 'none' },
  fill: { flex: 1 },
  cards: { paddingTop: 4, paddingBottom: 23 },
  // Leaves room for the total odd, which covers the end of the list.
  aboveRate: { paddingBottom: 47 },
});
