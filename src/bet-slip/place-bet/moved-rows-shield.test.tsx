import { act, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { DOUBLE_TAP_MS } from '@/ui/touchable/double-tap';
import { BasketStore, IBasketStoreTid } from '../services/basket-store';
import { runSlip } from '../testing/run-slip';
import { MovedRowsShield } from './PlaceBetShields';

bindSingle(IBasketStoreTid, BasketStore);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('ignores presses for the duration of one double tap after the keyboard has moved the rows', async () => {
  const slip = await runSlip();
  const [layout, basket] = [container.get(ILayoutServiceTid), container.get(IBasketStoreTid)];
  basket.setStakeFocused(true);
  layout.setKeyboardHeight(300);
  slip.draw(<MovedRowsShield duration={DOUBLE_TAP_MS} />);
  const isShielded = () => screen.toJSON() !== null;
  await slip.wait(DOUBLE_TAP_MS);
  expect(isShielded()).toBe(false);

  act(() => basket.setStakeFocused(false));
  await slip.wait(DOUBLE_TAP_MS - 100);
  act(() => layout.setKeyboardHeight(0));
  expect(isShielded()).toBe(true);
  await slip.wait(100);
  expect(isShielded()).toBe(false);

  // The keyboard moves the "Place bet" button when it opens, so the app must ignore presses for a moment.
  act(() => layout.setKeyboardHeight(300));
  expect(isShielded()).toBe(true);
});
