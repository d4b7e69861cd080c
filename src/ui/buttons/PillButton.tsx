import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Text } from '@/platform/text';
import { Icon, type IconName } from '@/ui/icon';
import { colors, fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { ButtonBackground } from './BorderGradientVolume';

export const EPillButtonType = namesOf('PRIMARY', 'SECONDARY');
export type EPillButtonType = keyof typeof EPillButtonType;

interface PillButtonProps {
  /** If there is an icon, the text isn't visible, but screen readers read it. */
  text: string;
  onPress?: () => void;
  type?: EPillButtonType;
  /**
   * Set this for a button on a picture or a dark background. A primary button is then white, and a secondary one has
   * white text.
   */
  whiteMode?: boolean;
  icon?: IconName;
  /** Don't set a background colour here. The button has its own, which changes while the button is pressed. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const PillButton = observer(
  ({
    text,
    onPress,
    type = EPillButtonType.PRIMARY,
    whiteMode = false,
    icon,
    style,
    testID,
  }: PillButtonProps) => {
    const tokens = useTokenSubTheme();
    const styles = getPillButtonStyle(tokens);
    const styleName = whiteMode ? (`${type}WhiteMode` as const) : type;
    return (
      <Touchable
        role="button"
        aria-label={text}
        height={HEIGHT}
        onPress={onPress}
        style={[styles.container, icon && styles.withIcon, style]}
      >
        {({ pressed }) => (
          <>
            <ButtonBackground
              borderRadius={RADIUS}
              style={styles[pressed ? (`${styleName}Pressed` as const) : styleName]}
              isRaised={styleName !== 'SECONDARYWhiteMode'}
            />
            {icon ? (
              <Icon name={icon} color={whiteMode ? tokens.Content.PermanentBlack : tokens.Content.Inverse} />
            ) : (
              <Text style={[styles.text, styles[`${styleName}Text`]]} testID={testID}>
                {text}
              </Text>
            )}
          </>
        )}
      </Touchable>
    );
  },
);

const HEIGHT = 32;
const RADIUS = 18;

const getPillButtonStyle = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => {
  const outline = { borderWidth: 1, borderColor: Divider.TransparentPrimary };
  return {
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: HEIGHT,
      borderRadius: RADIUS,
      paddingHorizontal: 16,
    },
    withIcon: { paddingHorizontal: 8 },
    text: { fontSize: fonts.size.s, lineHeight: 16, fontWeight: fonts.weight.semiBold },

    PRIMARY: { backgroundColor: Surface.AccentPrimary },
    PRIMARYPressed: { backgroundColor: Surface.AccentPrimaryPressed },
    PRIMARYText: { color: Content.Inverse },
    PRIMARYWhiteMode: { backgroundColor: Surface.PermanentWhite },
    PRIMARYWhiteModePressed: { backgroundColor: Surface.PermanentWhitePressed },
    PRIMARYWhiteModeText: { color: colors.content.permanentBlack },

    SECONDARY: { backgroundColor: Surface.ShadowPrimary },
    SECONDARYPressed: { backgroundColor: Surface.ShadowPrimaryPressed },
    SECONDARYText: { color: Content.Primary },
    SECONDARYWhiteMode: outline,
    SECONDARYWhiteModePressed: { ...outline, backgroundColor: Surface.ShadowPrimary },
    SECONDARYWhiteModeText: { color: colors.content.permanentWhite },
  };
});
