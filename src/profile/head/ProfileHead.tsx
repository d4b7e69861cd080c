import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectBonuses, selectIsLoyaltyAwaited, selectLoyaltyByFilter } from '@/account/provider/selectors';
import { globalConfig } from '@/core/config';
import { CommonScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { Balance } from './Balance';
import { IconVectorBalanceCard } from './IconVectorBalanceCard';
import { ProfileLink } from './ProfileLink';

const Links = observer(() => {
  const { Content } = useTokenSubTheme();
  const freebets = useAppSelector(selectLoyaltyByFilter).length;
  const areFreebetsAwaited = useAppSelector(selectIsLoyaltyAwaited);
  return (
    <View style={styles.links}>
      <ProfileLink
        label="promotions"
        icon="GiftFilled"
        iconColor={GlobalColors.Red[50]}
        // This number is always 0, because this app never calls `useGetBonuses`, which loads the promotions.
        count={useAppSelector(selectBonuses).length}
        screenName={CommonScreenName.Promotions}
      />
      <ProfileLink
        label="freebets"
        icon="FreebetFilled"
        iconColor={Content.PurplePrimary}
        count={areFreebetsAwaited ? undefined : freebets}
        screenName={CommonScreenName.Freebets}
      />
    </View>
  );
});

/** The top of the profile for signed-in users, with the balance. */
export const ProfileHead = () => (
  <View style={styles.head}>
    <Balance />
    {globalConfig.FEATURE_FLAGS.PROMOTIONS_AND_FREEBETS_BLOCK && <Links />}
    <IconVectorBalanceCard size={useWindowDimensions().width} style={styles.ring} />
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16, overflow: 'hidden' },
  links: { flexDirection: 'row', gap: 12 },
  ring: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
