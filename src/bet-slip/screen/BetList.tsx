import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectFocusedText } from '@/platform/text-selection';
import { verticalScrollOnly } from '@/platform/touch-action';
import { PressShield } from '@/ui/touchable/PressShield';
import { BetBasket } from '../card-list/BetBasket';
import { selectBasketCards } from '../selectors/outcomes';
import type { EBetTypes } from '../vocabulary/bet-types';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

/** Shows one card for each outcome. For single bets, each card has its own stake field. */
export const BetList = ({ betTypeTab }: { betTypeTab: EBetTypes }) => {
  const { list, doubleTap, scrollTo, onLayout, onScroll } = useScrollAboveKeyboard();
  const cards = useAppSelector(selectBasketCards);
  return (
    <View style={styles.fill}>
      <ScrollView
        ref={list}
        onLayout={onLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // Let the user swipe to another bet type also beside and below the cards.
        style={verticalScrollOnly}
        contentContainerStyle={[styles.content, betTypeTab === 'Express' && styles.aboveRate]}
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 4, paddingBottom: 23 },
  // Leaves room for the total odd, which covers the end of the list.
  aboveRate: { paddingBottom: 47 },
});
