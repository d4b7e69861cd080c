import { fireEvent, screen } from '@testing-library/react-native';
import { bindSingle } from '@/core/ioc';
import { IToolTipVMTid, ToolTipVM } from '@/ui/overlays/tooltip';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip } from '../testing/run-slip';
import { BasketFilter } from './BasketFilter';

bindSingle(IToolTipVMTid, ToolTipVM);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['Ordinar', 'Single bet', 'Accumulator', actions.setOrdinarAmount({ outcomeId: 'A', amount: '500' })],
  ['Express', 'Accumulator', 'System', actions.setExpressAmount({ amount: '500' })],
  ['System', 'System', 'Single bet', actions.setSystemAmount({ amount: '500' })],
] as const)(
  'clears the stake of the type %s after a press on another type, but not after one on “%s”',
  async (betTypeTab, chosen, other, typeStake) => {
    const slip = await runSlip(basketOutcome('A'), basketOutcome('B'), basketOutcome('C'));
    await slip.dispatch(actions.handleBetTypeTabChangeMobile({ betTypeTab }), typeStake);
    slip.draw(<BasketFilter />);
    const press = async (name: string) => {
      fireEvent.press(screen.getByRole('tab', { name }));
      await slip.wait(100);
      const { ordinar, express, system } = slip.getState().basketProvider;
      return (ordinar.outcomesAmounts.A ?? '') + express.amount + system.amount;
    };
    expect(await press(chosen)).toBe('500');
    expect(await press(other)).toBe('');
  },
);
