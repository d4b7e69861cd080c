import { render, screen } from '@testing-library/react-native';
import { PixelRatio, Platform, StyleSheet } from 'react-native';
import { narrowTextLimit, Text } from '.';

it.each([
  ['android', 1.2, {}, 20],
  ['android', 2, {}, 13],
  ['android', 2, narrowTextLimit, 11],
  ['ios', 2, {}, 20],
] as const)(
  'on %s with a font scale of %f, lines grow only as much as their letters',
  (system, scale, limit, lineHeight) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
    render(
      <Text {...limit} style={[{ lineHeight: 20 }, undefined]}>
        odds
      </Text>,
    );
    expect(StyleSheet.flatten(screen.getByText('odds').props.style).lineHeight).toBeCloseTo(lineHeight);
  },
);
