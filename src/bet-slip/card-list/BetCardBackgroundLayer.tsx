import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';
import { Touchable } from '@/ui/touchable';

/** Width of the area that a dragged card reveals for its delete button. */
export const DELETE_AREA_WIDTH = 76;
const GAP = 8;

interface BetCardBackgroundLayerProps {
  /** Horizontal offset of the card: 0 at rest, negative while the delete button is visible. */
  cardX: SharedValue<number>;
  onPress: () => void;
  /**
   * Moves the card aside when the delete button behind it gets the keyboard focus (`isReached`), and back when the
   * button loses the focus.
   */
  onReach: (isReached: boolean) => void;
}

/**
 * The button that deletes an outcome from the bet slip. It appears when the user drags the outcome's card to the left.
 */
export const BetCardBackgroundLayer = observer(({ cardX, onPress, onReach }: BetCardBackgroundLayerProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const ASBin = useAnimatedStyle(() => ({
    width: Math.max(0, -cardX.value - GAP),
    opacity: Math.min(1, -cardX.value / (DELETE_AREA_WIDTH - GAP)),
  }));
  return (
    <Animated.View style={[styles.container, ASBin]}>
      <Touchable
        role="button"
        aria-label={get('delete')}
        fades
        onPress={onPress}
        onFocus={() => onReach(true)}
        onBlur={() => onReach(false)}
        style={styles.bin}
      >
        <Icon name="Trash" size={20} color={GlobalColors.Red[50]} />
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, bottom: 0, right: 0, overflow: 'hidden' },
  bin: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    // Draw the focus ring inside the button, because the parent view would cut off a ring around it.
    outlineOffset: -2,
    backgroundColor: addOpacityColor(GlobalColors.Red[50], 15),
  },
});
