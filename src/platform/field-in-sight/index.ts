import { type ScrollView, TextInput, type View } from 'react-native';

/** Room for the message under a field. */
const ROOM = 32;

/** What is in sight of a list that scrolls. */
interface Sight {
  offset: number;
  height: number;
}

/**
 * Scrolls a list that the keyboard has made lower to the field in which the user types. An iPhone leaves it covered;
 * browsers see to it themselves.
 */
export const showFocusedField = (list: ScrollView | null, { offset, height }: Sight) => {
  const field = TextInput.State.currentlyFocusedInput();
  // The library's types leave it out.
  const content = (list as (ScrollView & { getInnerViewRef(): View | null }) | null)?.getInnerViewRef();
  if (!field || !content) return;
  const scroll = (_left: number, top: number, _width: number, fieldHeight: number) => {
    const end = top + fieldHeight + ROOM;
    // At once: the keyboard may still be on its way, and each of its steps comes here.
    if (end > offset + height) list?.scrollTo({ y: end - height, animated: false });
  };
  // It may be a field of another screen.
  field.measureLayout(content, scroll, () => {});
};
