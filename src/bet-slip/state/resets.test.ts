import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions as actions, initialState, reducer } from './slice';

const { resetStateByFields, resetStateWithSavedFields } = actions;

const filled = [
  actions.getBasketSuccess({ outcomes: ['A', 'B', 'C', 'D'].map((id) => basketOutcome(id)) } as never),
  actions.setCoefficientStatusOnChanged({ status: 'NEVER' }),
  actions.setExpressAmount({ amount: '5' }),
  actions.setSystemSize(3),
].reduce(reducer, initialState);

it('resets only the given fields of the bet slip', () => {
  const state = reducer(filled, resetStateByFields({ fields: ['system.size', 'basket.entry'] }));
  const { system, basket } = initialState;
  expect(state).toEqual({ ...filled, system, basket: { ...filled.basket, entry: basket.entry } });
  expect(state.express).toBe(filled.express);
});

it('resets the slip except the given fields, if they have a value', () => {
  const open = reducer(filled, actions.toggleMobileModal({ modalType: 0 }));
  const fields = ['express.amount', 'basket.entry.outcomesMap', 'layout.mobileModalType'];
  const { layout, express, system, basket } = reducer(open, resetStateWithSavedFields({ fields }));
  expect(layout).toEqual({ ...initialState.layout, coefficientStatusOnChanged: 'NEVER' });
  expect([express.amount, system.size]).toEqual(['5', 2]);
  expect(basket.entry.outcomesMap).toEqual(filled.basket.entry.outcomesMap);
  expect(initialState.express.amount).toBe('');
});
