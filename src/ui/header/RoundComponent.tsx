import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { Touchable } from '@/ui/touchable';
import type { TopBarColors } from './top-bar-config';

/** A round button that opens the profile. Only shown if the feature flag `NAVIGATION_REWORK` is off. */
export const RoundComponent = observer(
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

const styles = StyleSheet.create({
  round: { width: 32, height: 32, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
