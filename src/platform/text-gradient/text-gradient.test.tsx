import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as SvgText } from 'react-native-svg';
import { TextGradient } from '.';

it('draws letters as large as the phone shows normal text', () => {
  render(<TextGradient text="Top" colors={['red', 'blue']} style={{ fontSize: 20 }} />);
  // The second text ignores the phone's text size.
  const capHeights = [16.8, 14];
  for (const [index, element] of screen.getAllByText('Top', { includeHiddenElements: true }).entries()) {
    const line = { y: 0, ascender: 22, capHeight: capHeights[index] };
    fireEvent(element, 'textLayout', { nativeEvent: { lines: [line] } });
  }
  expect(screen.UNSAFE_getByType(SvgText).props.fontSize).toBeCloseTo(24);
});
