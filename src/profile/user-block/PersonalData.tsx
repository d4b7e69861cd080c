import { useEffect } from 'react';
import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { UnauthorizedData } from '@/account/sign-in-prompts/UnauthorizedData';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import type { UserBlockProps } from '@/ui/header';
import { AuthorizedData } from './AuthorizedData';
import { AwaitedData } from './AwaitedData';

/**
 * Shows the user's balance in the top bar. Guests see the buttons for log-in and sign-up instead. After a log-in, this
 * component also offers to lock the app with a PIN.
 */
export const PersonalData = (props: UserBlockProps) => {
  const user = useAppSelector(selectAccountUser);
  const isGuest = useAppSelector(selectIsGuest);
  const { openCodePassModal } = useInject(ICodePassStoreTid);
  useEffect(() => openCodePassModal(!!user), [openCodePassModal, user]);
  if (isGuest) return <UnauthorizedData {...props} />;
  return user ? <AuthorizedData {...props} /> : <AwaitedData />;
};
