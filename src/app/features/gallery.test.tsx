import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { type ColorValue, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { accountProviderActions } from '@/account/provider/slice';
import { coreConfig } from '@/api/http';
import { container, IocProvider } from '@/core/ioc';
import { store } from '@/core/store';
import { LayoutTheme } from '@/core/wire';
import type { Dictionary } from '@/localization/dictionaries';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { StorybookScreen } from '@/previews/StorybookScreen';
import { commonDataProviderActions } from '@/sports-data/reference/slice';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { bindAll } from '../bindings';
import { useProviders } from '../slices/useProviders';
import { fillSlots } from '.';

jest.mock('@/platform/web-view', () => ({}));
jest.mock('@/platform/launcher-icon', () => ({}));
// Don't start the app's sagas, because they would send requests.
jest.mock('@/core/store', () => ({ ...jest.requireActual('@/core/store'), useInjectSaga: () => {} }));

coreConfig.init();
bindAll();
fillSlots();
const localization = container.get(ILocalizationServiceTid);
localization.init();

const theme = container.get(ISubThemeServiceTid);
theme.toggle(LayoutTheme.Light);

const { Navigator, Screen } = createStackNavigator();

const Gallery = () => {
  useProviders();
  return (
    <NavigationContainer>
      <Navigator>
        <Screen name="Storybook" component={StorybookScreen} />
      </Navigator>
    </NavigationContainer>
  );
};

const draw = () =>
  render(
    <Provider store={store}>
      <IocProvider>
        <Gallery />
      </IocProvider>
    </Provider>,
  );

/**
 * Stores data that usually comes from the server, such as currencies and names of sports. The samples in the gallery of
 * components need it.
 */
const storeServerData = () => {
  const currency = { id: 1, code: 'KZT', name: 'Tenge', symbol: '₸' };
  const category = { id: 1, name: 'Result', sportIds: [100] };
  const group = { name: 'Result', renderTemplateId: 'K3Template' };
  store.dispatch(
    commonDataProviderActions.setCommonDataEntriesV2({
      entries: {
        sports: { items: [{ id: 100, code: 'Football', name: 'Football' }] },
        matchPhases: { items: [{ id: 1, name: 'Half 1' }] },
        systemCurrencies: { items: [{ currency, min_bet: 100, max_payout: 100_000 }] },
        markets: {
          items: [{ id: 102, orderedOutcomeTypes: [{ id: 1021, code: 'П1', name: '1', marketId: 102 }] }],
        },
        virtualCategories: {
          items: [
            {
              ...category,
              orderedVirtualMarkets: [{ id: 502, filteredBy: { marketId: 102 }, outcomesGroup: group }],
            },
          ],
        },
      },
    }),
  );
  const defaultAccount = { id: 'account', currencyId: currency.id, balance: 100, reserved: 0, bonus: 0 };
  store.dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount }));
};

type Drawn = ReactTestRendererJSON | string;

interface ShownText {
  text: string;
  color?: ColorValue;
}

const readText = (drawn: Drawn): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(readText).join('');

const findTexts = (drawn: Drawn): ShownText[] => {
  if (typeof drawn === 'string') return [];
  const { style, placeholder, accessibilityLabel, 'aria-label': label = accessibilityLabel } = drawn.props;
  if (drawn.type === 'Text') return [{ text: readText(drawn), color: StyleSheet.flatten(style)?.color }];
  const labels = [placeholder, label].filter((text) => text !== undefined).map((text) => ({ text }));
  return [...labels, ...(drawn.children ?? []).flatMap(findTexts)];
};

/** Returns all texts in the gallery of components, including those for screen readers. */
const readGallery = () => [screen.toJSON()].flat().flatMap((drawn) => (drawn ? findTexts(drawn) : []));

/**
 * Returns the faulty texts in the gallery of components: empty texts, keys without a translation, and texts with a
 * missing value, such as "undefined".
 */
const findFaulty = ({ texts, supplement }: Dictionary) => {
  const byKey = new Map(Object.entries({ ...supplement, ...texts }));
  return readGallery().filter(({ text }) => {
    const meant = byKey.get(text) ?? text;
    return meant.toLowerCase() !== text.toLowerCase() || /^\s*$|undefined|null|NaN|\[object|{{/.test(text);
  });
};

/**
 * Call this after the language or the theme has changed. Expects the component gallery to show the same texts as a
 * newly rendered one. If a text differs, a component has ignored the change.
 */
const expectNothingOutdated = async () => {
  const changed = readGallery();
  screen.unmount();
  draw();
  await act(async () => {});
  expect(changed).toEqual(readGallery());
};

it('renders every sample with all its texts, and updates them when the language or theme changes', async () => {
  draw();
  await act(async () => storeServerData());
  for (const code of Object.values(LocaleCode)) {
    await act(async () => localization.setLocale(code));
    expect(findFaulty(localization.t)).toEqual([]);
  }
  await expectNothingOutdated();
  await act(async () => theme.toggle(LayoutTheme.Dark));
  await expectNothingOutdated();
});
