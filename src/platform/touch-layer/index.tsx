import { StyleSheet, View, type ViewProps } from 'react-native';
import { isAndroid } from '../operating-system';

/**
 * The `pointerEvents` of an area whose content mustn't be touched. The last child of this area must be a `TouchLayer`,
 * because TalkBack can't find areas with `box-only` by touch.
 */
export const ownTouchesOnly = isAndroid ? undefined : 'box-only';

/**
 * On Android, covers the content of the surrounding area, so that touches reach only the area itself. Phones remove
 * views without visible content, unless `collapsable` is false.
 */
export const TouchLayer = () => isAndroid && <View collapsable={false} style={StyleSheet.absoluteFill} />;

/**
 * Props for a visible box that covers buttons, such as a dialog above its "Close" area. When a TalkBack user touches a
 * text or a disabled button in the box, Android also reports the covered button. `focusable` prevents this, because it
 * makes the box clickable. `importantForAccessibility` prevents that TalkBack reads the whole box as one button.
 */
export const catchesTalkBack: ViewProps = isAndroid
  ? { focusable: true, importantForAccessibility: 'no' }
  : {};
