import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isAndroid } from '@/platform/operating-system';
import { TotalRate } from '../card-list/TotalRate';
import { selectMakeBetRequestLoading } from '../selectors/errors';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectBasketBetTypeTab } from '../selectors/slip';
import { basketProviderActions } from '../state/slice';
import { type EBetTypes, LEAST_OUTCOMES, LIST_BET_TYPES, LIST_INDEXES } from '../vocabulary/bet-types';
import { BetList } from './BetList';
import { usePages } from './usePages';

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
});
