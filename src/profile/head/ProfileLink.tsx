import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { UNREADABLE } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { type CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon, type IconName } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface ProfileLinkProps {
  label: TextKey;
  icon: IconName;
  iconColor: string;
  /** The number to show, such as how many free bets the user has. Undefined until it is known. */
  count?: number;
  screenName: CommonScreenName;
}

/** A card that opens a list, such as the user's coupons, and shows how many items the list has. */
export const ProfileLink = observer(({ label, icon, iconColor, count, screenName }: ProfileLinkProps) => {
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

export const getStyleProfileLink = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { flex: 1, borderRadius: 20, backgroundColor: Surface.BgTertiary },
  area: { gap: 8, padding: 12, borderRadius: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flex: 1 },
}));
