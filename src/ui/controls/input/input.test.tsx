import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInKit } from '../../testing/render-in-kit';
import { FormModel } from '../form';
import { Input, InputSearch } from '.';

it('shows and changes the value of a form field, and shows an error instead of the hint', () => {
  const form = new FormModel({ email: 'a@b' }, { checksChanges: true });
  const rules = { pattern: { value: /@/, message: 'Not an address' } };
  const onChangeText = jest.fn();
  renderInKit(
    <Input
      placeholder="E-mail"
      control={form}
      name="email"
      rules={rules}
      inputMessage="For receipts"
      onChangeText={onChangeText}
    />,
  );
  const field = screen.getByLabelText('E-mail');
  expect(field).toHaveProp('value', 'a@b');
  fireEvent.changeText(field, 'ab');
  expect(form.values.email).toBe('ab');
  expect(onChangeText).toHaveBeenCalledWith('ab');
  expect(screen.getByText('Not an address')).toBeOnTheScreen();
  expect(screen.queryByText('For receipts')).toBeNull();

  act(() => form.setValue('email', 'c@d'));
  expect(field).toHaveProp('value', 'c@d');
});

it('groups the digits of an amount, but reports the text as typed', () => {
  const onChangeText = jest.fn();
  renderInKit(<Input placeholder="0" mask="Amount" onChangeText={onChangeText} />);
  const field = screen.getByLabelText('0');
  fireEvent.changeText(field, '12345.5');
  expect(field).toHaveProp('value', '12 345.5');
  expect(onChangeText).toHaveBeenCalledWith('12345.5');
});

it('shows a hidden text after a press on the eye', () => {
  renderInKit(<Input placeholder="Password" secure />);
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
});

const onCancel = jest.fn();
const Search = () => {
  const [text, setText] = useState('');
  return <InputSearch value={text} onChangeText={setText} additionalCancelAction={onCancel} />;
};

describe('the search field', () => {
  it('has a "Cancel" button while it is empty and focused', () => {
    renderInKit(<Search />);
    const field = screen.getByLabelText('Search');
    expect(screen.queryByText('Cancel')).toBeNull();
    fireEvent(field, 'focus');
    fireEvent.press(screen.getByText('Cancel'));
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Cancel')).toBeNull();
  });

  it('keeps the focus when the text is cleared', () => {
    renderInKit(<Search />);
    const field = screen.getByLabelText('Search');
    fireEvent(field, 'focus');
    fireEvent.changeText(field, 'Real');
    fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
    expect(field).toHaveProp('value', '');
    expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();
    expect(screen.getByText('Cancel')).toBeOnTheScreen();
  });
});
