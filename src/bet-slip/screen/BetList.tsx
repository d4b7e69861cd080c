import { ScrollView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { BetBasket } from '../coupon/BetBasket';
import { selectBasketCards } from '../selectors/outcomes';
import type { EBetTypes } from '../vocabulary/bet-types';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

/** One card for each outcome. For single bets each has its own stake. */
export const BetList = ({ betTypeTab }: { betTypeTab: EBetTypes }) => {
  const { list, scrollTo, onLayout } = useScrollAboveKeyboard();
  const cards = useAppSelector(selectBasketCards);
  return (
    <ScrollView
      ref={list}
      onLayout={onLayout}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, betTypeTab === 'Express' && styles.aboveRate]}
    >
      {cards.map((card) => (
        <BetBasket key={card.id} {...card} input={betTypeTab === 'Ordinar'} scrollTo={scrollTo} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 4, paddingBottom: 23 },
  // The total odd lies over the end of the list.
  aboveRate: { paddingBottom: 47 },
});
