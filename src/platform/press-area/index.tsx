import { Pressable } from 'react-native';
import { isAndroid } from '../operating-system';
import { ownTouchesOnly } from '../touch-layer';
import { LongPressable } from './long-press';
import type { PressAreaProps } from './types';

export type { PressAreaProps };

const doNothing = () => {};

/**
 * Lets screen readers press the area itself. Otherwise, they would tap its middle, where something else may lie above
 * it, such as a dialog.
 */
const acceptScreenReaders = (press: PressAreaProps['onPress']) => ({
  // VoiceOver calls this function. Disabled areas need one, too, because VoiceOver would otherwise tap their middle.
  onAccessibilityTap: (press ?? doNothing) as () => void,
  // TalkBack calls the area's click listener, which a negative `tabIndex` would remove.
  ...(isAndroid && { tabIndex: undefined }),
});

/** Without this, TalkBack reads all texts of the area at once, and then each text again. */
const skippedByTalkBack = { importantForAccessibility: 'no' } as const;

/**
 * Ignores a press if the area was disabled while the finger was down, for example because an odd was suspended at that
 * moment. Without this, phones would still call `onPress`.
 */
export const PressArea = ({ keepsFocus: _, coversFields, onPress, ...props }: PressAreaProps) => {
  const Area = props.onLongPress ? LongPressable : Pressable;
  const press = props.disabled ? undefined : onPress;
  return (
    <Area
      pointerEvents={coversFields ? ownTouchesOnly : undefined}
      {...props}
      {...(props.accessible === false ? skippedByTalkBack : acceptScreenReaders(press))}
      // Android would describe an area as busy for ever after it was busy once.
      {...(isAndroid && { 'aria-busy': undefined })}
      onPress={press}
    />
  );
};
