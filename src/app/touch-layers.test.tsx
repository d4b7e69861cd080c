import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { reducer as accountReducer } from '@/account/provider/slice';
import { store } from '@/core/store';
import { SearchButton } from '@/event-lists/home/header/SearchButton';
import { Market } from '@/markets/odd-button/Market';
import { Code } from '@/payments/code/Code';
import { reducer as paymentsReducer } from '@/payments/state/slice';
import { renderInKit } from '@/ui/testing/render-in-kit';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true }));

store.injectReducer('accountProvider', accountReducer);
store.injectReducer('balanceProvider', paymentsReducer);

it.each([
  ['an odd', <Market key="odd" title="Home" coef={1.8} />],
  ['the search button', <SearchButton key="search" />],
  ['the fields for an SMS code', <Code key="code" />],
])('on Android, lets TalkBack find %s by touch, and keeps touches away from the content', (_, element) => {
  renderInKit(element);
  const { props, children } = screen.toJSON() as ReactTestRendererJSON;
  expect(StyleSheet.flatten([props, props.style]).pointerEvents).toBeUndefined();
  // React Native would remove an empty layer without `collapsable`.
  expect(children?.at(-1)).toMatchObject({
    props: { collapsable: false, style: StyleSheet.absoluteFill },
    children: null,
  });
});
