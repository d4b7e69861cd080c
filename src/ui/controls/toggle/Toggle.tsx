import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { namesOf } from '@/core/utils/names-of';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { ToggleVM } from './toggle-vm';

/** The two colour sets for switches. They currently contain the same colours. */
export const EToggleType = namesOf('TOP', 'PROFILE');
export type EToggleType = keyof typeof EToggleType;

interface ToggleProps {
  vm: ToggleVM;
  accessibilityLabel: string;
  type?: EToggleType;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  disabled?: boolean;
}

const HEIGHT = 30;

/** A switch whose knob slides to the other side when `vm.enabled` changes. */
export const Toggle = observer((props: ToggleProps) => {
  const { vm, accessibilityLabel, type = EToggleType.PROFILE, style, testID, disabled = false } = props;
  const { track, knob } = useSubTheme(subThemeToggle)[type];
  const state = vm.enabled ? 'on' : 'off';
  const appearance = disabled ? 'disabled' : state;
  return (
    <View style={[styles.container, style]} testID={testID}>
      <Touchable
        role="switch"
        aria-checked={vm.enabled}
        aria-label={accessibilityLabel}
        height={HEIGHT}
        disabled={disabled}
        onPress={vm.toggle}
        style={styles.pressArea}
      >
        {/* The key creates a new track when the theme changes, so that the colour changes without a transition. */}
        <Animated.View key={track.off} style={[styles.track, { backgroundColor: track[appearance] }]}>
          <Animated.View
            style={[
              styles.knob,
              !disabled && styles.raisedKnob,
              { backgroundColor: knob[appearance] },
              positions[state],
            ]}
          />
        </Animated.View>
      </Touchable>
    </View>
  );
});

const { surface, green, shadow } = colors;

const light = {
  track: { on: green[50], off: surface.shadowPrimary, disabled: surface.shadowSecondary },
  knob: { on: surface.permanentWhite, off: surface.permanentWhite, disabled: surface.shadowPrimary },
};
const dark = {
  track: { off: surface.shadowPrimaryDark, disabled: surface.shadowSecondaryDark },
  knob: { disabled: surface.shadowPrimaryDark },
};
const subThemeToggle = makeSubThemeTable<
  Record<EToggleType, Record<'track' | 'knob', Record<'on' | 'off' | 'disabled', string>>>
>({ TOP: light, PROFILE: light }, { TOP: dark, PROFILE: dark });

const motion = { transitionDuration: 200, transitionTimingFunction: 'linear' } as const;

const positions = StyleSheet.create({
  off: { transform: [{ translateX: 2 }] },
  on: { transform: [{ translateX: 24 }] },
});

const styles = {
  container: { flexDirection: 'row', alignItems: 'center', maxWidth: 75 },
  pressArea: { borderRadius: 32 },
  track: {
    width: 52,
    height: HEIGHT,
    borderRadius: 32,
    paddingVertical: 2,
    justifyContent: 'center',
    transitionProperty: 'backgroundColor',
    ...motion,
  },
  knob: {
    width: 26,
    height: 26,
    borderRadius: 13,
    transitionProperty: 'transform',
    ...motion,
  },
  // The disabled knob has no shadow, because it is translucent and the shadow would be visible through it.
  raisedKnob: { boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 4, color: shadow[8] }] },
} as const;
