import { fireEvent, screen } from '@testing-library/react-native';
import type { ErrorPayload } from '@/api/errors';
import type { Client } from '@/api/models/account';
import { store } from '@/core/store';
import { FormModel } from '@/ui/controls/form';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { accountProviderActions as actions, reducer, sliceKey } from '../provider/slice';
import { NAME_VALIDATION_REGEX, PASSPORT_VALIDATION_REGEX } from './patterns';
import { VerificationEmail } from './VerificationEmail';
import { VerificationPersonalData } from './VerificationPersonalData';
import { defaultVerificationValues } from './verification-form';

beforeAll(() => store.injectReducer(sliceKey, reducer));

it.each([
  [
    NAME_VALIDATION_REGEX,
    ['Ёлкин', 'Анна-Мария', 'O`Neil', 'Әлия', 'ҚҰҢІҺӨҒҮЛ', 'Айгерім '],
    [' ', 'Anna Maria', "O'Neil", 'Ann2'],
  ],
  [PASSPORT_VALIDATION_REGEX, ['N0123', '42'], ['n0123', 'N 0123']],
])('%s takes only what the server can check', (pattern, right, wrong) => {
  expect(right.filter((text) => !pattern.test(text))).toEqual([]);
  expect(wrong.filter((text) => pattern.test(text))).toEqual([]);
});

it('tells that the address is taken until something is changed', () => {
  const form = new FormModel(
    { ...defaultVerificationValues, email: 'ann@mail.test' },
    { checksChanges: true },
  );
  const title = 'This e-mail is already in use';
  store.dispatch(actions.updateCurrentUserError({ code: 'MAIL_ALREADY_USE', title } as ErrorPayload));
  renderInKit(<VerificationEmail form={form} isVerified={false} />);
  expect(screen.getByText(title)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'ann');
  expect(screen.queryByText(title)).toBeNull();
  const complaint = 'Enter a valid e-mail address';
  expect(screen.getByText(complaint)).toBeOnTheScreen();
  // With the space that a phone puts after a word that it knows.
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'ann+bet@my-company.test ');
  expect(screen.queryByText(complaint)).toBeNull();
});

it('shows a verified user what is stored, and lets nothing be changed', () => {
  const user = { secondName: 'Ким', firstName: 'Anna', iddata: 'N0123' } as Client;
  store.dispatch(actions.getUserSuccess({ user }));
  const form = new FormModel(defaultVerificationValues);
  renderInKit(<VerificationPersonalData form={form} isVerified />);
  expect(screen.getByLabelText('Ким')).toHaveProp('editable', false);
  expect(screen.getByLabelText('N0123')).toHaveProp('value', '');
});
