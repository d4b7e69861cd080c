import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { keepCaret } from '../caret';
import { TextInput } from '.';

const group = (text: string) => text.replace(/\D/g, '').replace(/\B(?=(\d{3})+$)/g, ' ');

const Amount = ({ initial }: { initial: string }) => {
  const [text, setText] = useState(initial);
  return (
    <TextInput
      aria-label="amount"
      value={text}
      onChange={(event) => {
        keepCaret(event);
        setText(group(event.nativeEvent.text));
      }}
    />
  );
};

/** Reads a text in which "|" marks the caret. */
const parse = (field: string) => ({ text: field.replace('|', ''), caret: field.indexOf('|') });

it.each([
  ['100', '12|00', '1 2|00'],
  ['1 200', '1 25|00', '12 5|00'],
  ['12 500', '12 5000|', '125 000|'],
  ['1 200', '1|200', '1| 200'],
  ['1 200', '1| 20', '1|20'],
  // The field refuses the letter and keeps its text.
  ['1 200', '1 2x|00', '1 2|00'],
])(
  'groups the digits and keeps the caret ("|") when the user changes %s to %s: %s',
  (initial, typed, shown) => {
    render(<Amount initial={initial} />);
    const field = screen.getByLabelText('amount');
    const setSelection = jest.fn();
    const { text, caret } = parse(typed);
    const nativeEvent = { text, selection: { start: caret, end: caret } };
    fireEvent(field, 'change', { nativeEvent, currentTarget: { setSelection } });
    const expected = parse(shown);
    expect(screen.getByLabelText('amount').props.value).toBe(expected.text);
    expect(setSelection).toHaveBeenCalledWith(expected.caret, expected.caret);
  },
);
