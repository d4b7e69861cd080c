/*
 * Renders icons to a React Native tree and checks the colours that reach their SVG paths, so the
 * paint rules are tested through whole icons. The tests share one theme service, which icons find
 * through the container and which is set back to light before each test. The last two tests leave
 * `IocProvider` out, which works because their paints name no theme colour.
 */
import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { globalConfig } from '@/core/config/global-config';
import { container, IocProvider } from '@/core/ioc';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { LayoutTheme } from '@/core/wire';
import { AndroidNavbarService } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';
import { type DrawingProps, drawing, sportDrawing } from '.';

const theme = new SubThemeService(new MMKVStorageService(), new AndroidNavbarService());
container.set(ISubThemeServiceTid, theme);

const D = 'M0 0h1v1z';
const wrapper = IocProvider;

interface Drawn {
  type: string;
  props: { fill?: { payload: number } };
  children: Drawn[] | null;
}

/**
 * Walks the tree depth first, so paths come out in the order of the icon's layers. Null children
 * count as none.
 */
const paths = (tree: unknown = screen.toJSON()): Drawn[] => {
  const node = tree as Drawn;
  return node.type === 'RNSVGPath' ? [node] : (node.children ?? []).flatMap(paths);
};

/**
 * The mask drops the alpha byte and the padding restores leading zeros: 0xff0d0d0d becomes d0d0d,
 * then #0d0d0d. A path without a fill counts as #000000.
 */
const fills = () =>
  paths().map(({ props }) => `#${((props.fill?.payload ?? 0) & 0xffffff).toString(16).padStart(6, '0')}`);

/**
 * The same paint that `sportDrawing` gives to old artwork.
 */
const old = { active: '#FFFFFF', idle: { color: 'Content.Ghost' } } as const;

// The theme test leaves the shared service on dark, which would carry over into the tests after
// it.
beforeEach(() => theme.toggle(LayoutTheme.Light));

// For a `brand` paint, undefined and null differ: undefined keeps the sport's own colour, while
// null counts as inactive.
it.each<[string, Parameters<typeof drawing>[2][0][1], DrawingProps, string]>([
  ['the caller’s colour', { color: '#111111' }, { color: '#222222' }, '#222222'],
  ['the default for an empty colour', { color: '#111111' }, { color: '' }, '#111111'],
  ['a fixed colour, ignoring the caller’s colour', '#111111', { color: '#222222' }, '#111111'],
  ['a sport’s own colour if isActive isn’t given', { brand: '#333333' }, { color: '#222222' }, '#333333'],
  ['white for an active sport', { brand: '#333333' }, { isActive: true }, '#ffffff'],
  ['grey for an inactive sport', { brand: '#333333' }, { isActive: false }, '#d9d9d9'],
  ['grey if isActive is null', { brand: '#333333' }, { isActive: null }, '#d9d9d9'],
  ['white for an active sport with an old icon', old, { isActive: true, color: '#222222' }, '#ffffff'],
  ['the caller’s colour for an inactive sport with an old icon', old, { color: '#222222' }, '#222222'],
])('draws an icon in the right colour: %s', (_, paint, props, expected) => {
  const Icon = drawing(24, 24, [[D, paint]]);
  render(<Icon {...props} />, { wrapper });
  expect(fills()).toEqual([expected]);
});

const Themed = drawing(24, 24, [
  [D, 'Content.Primary'],
  [D, { LIGHT: '#111111', DARK: '#222222' }],
]);
/**
 * `memo` without props blocks renders from the parent, so new colours can only come from the
 * icon's own subscription to the theme.
 */
const Row = memo(() => <Themed />);

it('updates an icon’s colours when the theme changes, even if its parent doesn’t re-render', () => {
  render(<Row />, { wrapper });
  expect(fills()).toEqual(['#0d0d0d', '#111111']);
  act(() => theme.toggle(LayoutTheme.Dark));
  expect(fills()).toEqual(['#ffffff', '#222222']);
});

it.each([
  [true, 24, '#333333'],
  [false, 16, '#d9d9d9'],
])('draws old and new sport icons in their original size (new: %s)', (isNew, side, color) => {
  // Must come before `sportDrawing`, which reads the flag when the icon is created and not when it
  // renders.
  jest.replaceProperty(globalConfig, 'FEATURE_FLAGS', {
    ...globalConfig.FEATURE_FLAGS,
    NEW_SPORT_ICONS: isNew,
  });
  const Icon = sportDrawing({ new: [[D, '#333333']], old: [[D]] });
  render(<Icon testID="icon" />, { wrapper });
  expect(screen.getByTestId('icon').props).toMatchObject({ width: side, height: side });
  expect(fills()).toEqual([color]);
});

it('draws icons without theme colours even if there is no theme service', () => {
  const Icon = drawing(24, 24, [[D, { color: '#111111' }]]);
  render(<Icon />);
  expect(fills()).toEqual(['#111111']);
});

it('doesn’t pass props on to the HTML element if they only control the icon’s look', () => {
  // Only the second layer accepts Decrease, so the single fill also proves that `state` reached
  // `isShown`.
  const Icon = drawing(6, 6, [
    [D, '#111111', 1, ({ state }) => state === 'Increase'],
    [D, '#222222', 1, ({ state }) => state === 'Decrease'],
  ]);
  render(<Icon state="Decrease" isActive isError size={12} testID="icon" />);
  expect(fills()).toEqual(['#222222']);
  const { props } = screen.getByTestId('icon');
  for (const name of ['state', 'isActive', 'isError', 'size']) expect(props).not.toHaveProperty(name);
});
