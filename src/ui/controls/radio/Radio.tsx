import { observer } from 'mobx-react-lite';
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Picture } from '@/ui/picture';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { markRole, type RadioMarkProps } from './CheckMarkRadio';

interface RadioProps extends RadioMarkProps {
  image?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
}

const BUTTON_WIDTH = 14;
const BUTTON_HEIGHT = 14;
const CIRCLE_SIZE = 8;

/** A classic radio button: a ring with a dot. */
export const Radio = observer(({ id, vm, label, image, style, isInner = false }: RadioProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleRadio(tokens);
  const isActive = vm.activeId === id;
  return (
    <View style={[styles.row, style]}>
      <Touchable
        {...markRole(isInner, isActive)}
        height={BUTTON_HEIGHT}
        fades
        onPress={() => vm.setActiveId(id)}
        style={styles.area}
      >
        <View style={styles.ring}>
          <Animated.View style={[styles.dot, fade, { opacity: isActive ? 1 : 0 }]} />
        </View>
        {image && <Picture source={image} style={styles.image} />}
        {!!label && (
          <TextComponent
            text={label}
            size="s12"
            weightType="normal"
            height="s"
            position="left"
            color={tokens.Content.Primary}
            style={styles.label}
          />
        )}
      </Touchable>
    </View>
  );
});

const fade = {
  transitionProperty: 'opacity',
  transitionDuration: 500,
  transitionTimingFunction: 'ease',
} as const;

export const getStyleRadio = makeStyleSheetFromTheme(({ Content }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  area: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: {
    width: BUTTON_WIDTH,
    height: BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Content.Primary,
    borderRadius: BUTTON_WIDTH / 2,
  },
  dot: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: Content.Primary,
  },
  image: { width: 24, height: 24 },
  label: { flexShrink: 1 },
}));
