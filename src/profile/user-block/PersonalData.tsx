import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import { UnauthorizedData } from '@/account/sign-in-prompts/UnauthorizedData';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { Balance } from '@/payments/balance-pill/Balance';
import type { UserBlockProps } from '@/ui/header';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';

/** The balance, which signed-in users see in the top bar. */
const AuthorizedData = ({ colors, type }: UserBlockProps) => (
  <Balance
    backgroundColor={colors.backgroundColor}
    textColor={colors.textColor}
    whiteMode={colors.whiteMode}
    type={type}
  />
);

/** A placeholder for the top bar's right side while the user's data is loading. */
const AwaitedData = () => (
  <SkeletonMask style={styles.placeholder}>
    <SkeletonBlock style={styles.pill} />
  </SkeletonMask>
);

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

const styles = StyleSheet.create({
  placeholder: { flexShrink: 1 },
  pill: { width: 112, height: 32, borderRadius: 16 },
});
