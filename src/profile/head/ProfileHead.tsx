import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectBonuses, selectIsLoyaltyAwaited, selectLoyaltyByFilter } from '@/account/provider/selectors';
import { UNREADABLE } from '@/core/amounts/format';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon, type IconName } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { Balance } from './Balance';
import { IconVectorBalanceCard } from './IconVectorBalanceCard';

interface ProfileLinkProps {
  label: TextKey;
  icon: IconName;
  iconColor: string;
  /** The number to show, such as how many free bets the user has. Undefined until it is known. */
  count?: number;
  screenName: CommonScreenName;
}

/** A card that opens a list, such as the user's coupons, and shows how many items the list has. */
const ProfileLink = observer(({ label, icon, iconColor, count, screenName }: ProfileLinkProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleProfileLink(tokens);
  const { Primary: color, Secondary } = tokens.Content;
  return (
    <ShadowView type="Elevation8ptCards" extraStyles={styles.card}>
      <Touchable role="button" fades onPress={() => navigate(screenName)} style={styles.area}>
        <View style={styles.line}>
          <Icon name={icon} size={20} color={iconColor} />
          <TextComponent
            text={get(label)}
            size="s12"
            weightType="semibold"
            height="m"
            position="left"
            color={color}
            numberOfLines={1}
            style={styles.label}
          />
          <Icon name="ChevronRight" size={16} color={Secondary} />
        </View>
        <TextComponent
          text={count ?? UNREADABLE}
          size="xxl24"
          weightType="bold"
          height="xl"
          position="left"
          color={color}
        />
      </Touchable>
    </ShadowView>
  );
});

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

const getStyleProfileLink = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { flex: 1, borderRadius: 20, backgroundColor: Surface.BgTertiary },
  area: { gap: 8, padding: 12, borderRadius: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flex: 1 },
}));

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16, overflow: 'hidden' },
  links: { flexDirection: 'row', gap: 12 },
  ring: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
