import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { globalConfig } from '@/core/config';
import { RoundButton } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface HeaderButtonProps {
  iconName: IconName;
  accessibilityLabel: string;
  onPress: () => void;
}

const SIZE = 32;

/** The appearance of the button if the flag `NAVIGATION_REWORK` is off. */
const PlainButton = observer(({ iconName, accessibilityLabel, onPress }: HeaderButtonProps) => {
  const { Surface, Content } = useTokenSubTheme();
  return (
    <Touchable
      role="button"
      aria-label={accessibilityLabel}
      height={SIZE}
      width={SIZE}
      fades
      onPress={onPress}
      style={[styles.circle, { backgroundColor: Surface.TransparentPrimary }]}
    >
      <Icon name={iconName} size={16} color={Content.PermanentWhite} />
    </Touchable>
  );
});

/** A round button in the header of an event. */
export const HeaderButton = (props: HeaderButtonProps) =>
  globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK ? (
    <RoundButton type="INVERSE" {...props} />
  ) : (
    <PlainButton {...props} />
  );

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
