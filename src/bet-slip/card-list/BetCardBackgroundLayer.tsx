import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';
import { Touchable } from '@/ui/touchable';

/** How far a card slides aside for its bin. */
export const BIN_PLACE = 76;
const GAP = 8;

interface BetCardBackgroundLayerProps {
  /** Where the card stands: 0 at rest, less when it has made way for the bin. */
  cardX: SharedValue<number>;
  onPress: () => void;
  /** A keyboard has reached the bin, or left it. */
  onReach: (isReached: boolean) => void;
}

/** The bin behind a card. */
export const BetCardBackgroundLayer = observer(({ cardX, onPress, onReach }: BetCardBackgroundLayerProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const ASBin = useAnimatedStyle(() => ({
    width: Math.max(0, -cardX.value - GAP),
    opacity: Math.min(1, -cardX.value / (BIN_PLACE - GAP)),
  }));
  return (
    <Animated.View style={[styles.place, ASBin]}>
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
  place: { position: 'absolute', top: 0, bottom: 0, right: 0, overflow: 'hidden' },
  bin: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    // The place around it cuts off a ring outside.
    outlineOffset: -2,
    backgroundColor: addOpacityColor(GlobalColors.Red[50], 15),
  },
});
