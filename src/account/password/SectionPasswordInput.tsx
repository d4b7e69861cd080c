import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Input } from '@/ui/controls/input';
import { selectChangePassword } from '../provider/selectors';
import { accountProviderActions } from '../provider/slice';
import { EChangePassword } from '../vocabulary';

export interface PasswordField {
  customType: EChangePassword;
  placeholder: 'old password' | 'renewed password' | 'repeat new password';
}

export const SectionPasswordInput = observer(({ customType, placeholder }: PasswordField) => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const message = useAppSelector(
    (state) => selectChangePassword(state).errors.find(({ type }) => type === customType)?.text,
  );
  // Keep the typed text here, because the store has it without spaces at its ends. Showing the stored text would remove
  // each space as soon as the user types it, also between two words.
  const [text, setText] = useState('');
  const change = useCallback(
    (typed: string) => {
      setText(typed);
      dispatch(accountProviderActions.setChangePassword({ [customType]: typed.trim() }));
    },
    [dispatch, customType],
  );

  // Clear the password when the user leaves the screen.
  useFocusEffect(useCallback(() => () => change(''), [change]));

  return (
    <Input
      secure
      value={text}
      onChangeText={change}
      placeholder={get(placeholder)}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={customType === EChangePassword.OLD ? 'current-password' : 'new-password'}
      isError={!!message}
      inputMessage={message && get(message)}
    />
  );
});
