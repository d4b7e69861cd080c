import { act, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text, TextInput, View } from 'react-native';
import { container } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { AboveKeyboard } from './AboveKeyboard';

const layout = container.get(ILayoutServiceTid);
const { height: windowHeight } = Dimensions.get('window');

/**
 * Renders a page that ends 48 points above the bottom of the screen. Returns a function that reads its bottom padding.
 */
const draw = () => {
  renderInKit(
    <AboveKeyboard>
      <Text>page</Text>
    </AboveKeyboard>,
  );
  const view = screen.UNSAFE_getByType(View);
  view.instance.measureInWindow.mockImplementation((onMeasured: (...frame: number[]) => void) =>
    onMeasured(0, 100, 390, windowHeight - 148),
  );
  return () => StyleSheet.flatten(view.props.style).paddingBottom;
};

it('shortens a page by the part that the keyboard covers, only while a field of the page is focused', () => {
  const readCovered = draw();
  act(() => layout.setKeyboardHeight(336));
  expect(readCovered()).toBe(288);
  act(() => layout.setKeyboardHeight(0));
  expect(readCovered()).toBe(0);

  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  act(() => layout.setKeyboardHeight(336));
  expect(readCovered()).toBe(0);
});
