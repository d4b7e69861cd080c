import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { globalConfig } from '@/core/config';
import { namesOf } from '@/core/utils/names-of';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { type ColorTokenSet, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

export const EButtonVerticalType = namesOf('PRIMARY', 'SECONDARY');
export type EButtonVerticalType = keyof typeof EButtonVerticalType;

interface ButtonVerticalProps {
  text: string;
  onPress?: () => void;
  type?: EButtonVerticalType;
  iconName?: IconName;
  testID?: string;
}

const getColors = ({ Surface, Content }: ColorTokenSet) =>
  globalConfig.FEATURE_FLAGS.PROFILE_MAIN
    ? {
        PRIMARY: [Content.Primary, Surface.AccentPrimaryInversed, Surface.AccentPrimaryInversedPressed],
        SECONDARY: [Content.Inverse, Surface.ShadowPrimaryInversed, Surface.ShadowPrimaryInversedPressed],
      }
    : {
        PRIMARY: [Content.Inverse, Surface.AccentPrimary, Surface.AccentPrimaryPressed],
        SECONDARY: [Content.Primary, Surface.ShadowPrimary, Surface.ShadowPrimaryPressed],
      };

/** A tile with an icon above its caption. */
export const ButtonVertical = observer(
  ({ text, onPress, type = EButtonVerticalType.PRIMARY, iconName, testID }: ButtonVerticalProps) => {
    const [color, background, pressedBackground] = getColors(useTokenSubTheme())[type];
    return (
      <Touchable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.tile, { backgroundColor: pressed ? pressedBackground : background }]}
      >
        {iconName && <Icon name={iconName} size={20} color={color} testID={testID && `${testID}.logo`} />}
        <TextComponent
          text={text}
          size="s12"
          height="s"
          weightType="semibold"
          color={color}
          numberOfLines={1}
          testID={testID && `${testID}.title`}
        />
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 12,
  },
});
