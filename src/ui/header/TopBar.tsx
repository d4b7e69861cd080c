import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, EVENT_ROUTES, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { Icon } from '@/ui/icon';
import { PageTitle } from '@/ui/page-title';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '../touchable';
import { NavigationBack } from './NavigationBack';
import { ETopBarType, STYLE_TOP_BAR_HEIGHT, type TopBarColors, TopBarConfig } from './top-bar-config';
import { galleryIconSlot, userBlockSlot } from './top-bar-slot';

/** A round button that opens the profile. Only shown if the feature flag `NAVIGATION_REWORK` is off. */
const RoundComponent = observer(
  ({ iconColor, roundColor }: Pick<TopBarColors, 'iconColor' | 'roundColor'>) => {
    const { navigate } = useInject(INavigationServiceTid);
    const { get } = useInject(ILocalizationServiceTid);
    return (
      <Touchable
        role="button"
        aria-label={get('profile')}
        height={32}
        width={32}
        fades
        onPress={() => navigate(CommonScreenName.Profile)}
        style={[styles.round, { backgroundColor: roundColor }]}
        testID="profile.open"
      >
        <Icon name="Profile" color={iconColor} testID="home.profile_logo" />
      </Touchable>
    );
  },
);

/** In narrower windows, the logo is smaller. Otherwise the buttons would cover its end in some languages. */
const NARROW_WINDOW = 360;
const SMALL_LOGO_WIDTH = 76;

interface TopBarProps {
  /** The title for screen readers and the browser's window, if the page itself doesn't show a title. */
  title?: string;
  back?: boolean;
  logo?: boolean;
}

export const TopBar = observer(({ title, back = false, logo = false }: TopBarProps) => {
  // Use the route of this bar's own screen. The app's current route may already be the page of a match that slides over
  // this screen.
  const isEventRoute = EVENT_ROUTES.includes(useRoute().name);
  const tokens = useTokenSubTheme();
  const colors = TopBarConfig(tokens)[isEventRoute ? ETopBarType.Transparent : ETopBarType.Default];
  const isReworked = globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK;
  const UserBlock = userBlockSlot.content;
  const GalleryIcon = galleryIconSlot.content;

  const logoSize = useWindowDimensions().width < NARROW_WINDOW ? SMALL_LOGO_WIDTH : undefined;
  const wordMark = logo && <Icon name="LargeQuelmarLogo" size={logoSize} color={tokens.Content.Primary} />;
  const gallery = !!buildConfig.DEVELOPMENT && <GalleryIcon />;
  return (
    <View style={[styles.bar, isReworked ? styles.reworkedBar : styles.olderBar]} testID="header">
      {title !== undefined && <PageTitle title={title} />}
      {isReworked ? (
        <View style={styles.left}>
          {back && <NavigationBack />}
          {wordMark}
          {gallery}
        </View>
      ) : (
        <View style={[styles.left, styles.spaced]}>
          {back ? <NavigationBack /> : <RoundComponent {...colors} />}
          {!back && gallery}
          {wordMark}
        </View>
      )}
      <View style={styles.right}>
        <UserBlock colors={colors} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: STYLE_TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  reworkedBar: { paddingVertical: 5, paddingHorizontal: 16 },
  olderBar: { paddingBottom: 6, paddingHorizontal: 12 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  spaced: { gap: 8 },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  round: { width: 32, height: 32, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
