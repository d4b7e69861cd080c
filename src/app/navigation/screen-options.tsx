import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isAndroid } from '@/core/config';
import { HeaderGrabber } from '@/ui/screen';

export const StackPresentation = {
  Card: 'card',
  Modal: 'modal',
  TransparentModal: 'transparentModal',
} as const;

export const mainStackOptions: StackNavigationOptions = {
  headerShown: false,
  freezeOnBlur: true,
  // Give each screen the height of the window. In browsers, a screen would otherwise be as high as its content, and
  // users couldn't scroll to the end.
  cardStyle: { flex: 1, overflow: 'hidden' },
};

/** On Android, a modal starts below the status bar. The previous screen stays visible behind the status bar. */
const androidModalOptions: StackNavigationOptions = isAndroid
  ? {
      gestureEnabled: true,
      cardStyle: { marginTop: StatusBar.currentHeight, borderTopRightRadius: 10, borderTopLeftRadius: 10 },
      detachPreviousScreen: false,
    }
  : {};

export const slideFromBottom: StackNavigationOptions = TransitionPresets.ModalSlideFromBottomIOS;

export const modalOptions: StackNavigationOptions = {
  presentation: StackPresentation.Modal,
  ...androidModalOptions,
};

/**
 * The height of the upper part of a modal by which users can pull the modal down: the handle and a part of the title.
 */
const PULLED_HEIGHT = 44;

/**
 * The distance from the top of the window to the top of a modal. The area where users can pull a modal down is measured
 * from the top of the window, so it must include this distance.
 */
const heightAboveCard = isAndroid
  ? (StatusBar.currentHeight ?? 0)
  : (initialWindowMetrics?.insets.top ?? 0) + 10;

/** A modal with a handle at the top to pull it down. */
export const modalCardOptions: StackNavigationOptions = {
  ...modalOptions,
  gestureResponseDistance: heightAboveCard + PULLED_HEIGHT,
  headerShown: true,
  header: () => <HeaderGrabber />,
};

/**
 * Lets users go back by a swipe only if it starts at the left edge of the screen. Otherwise, a swipe in a game could
 * close the game.
 */
export const edgeOptions: StackNavigationOptions = { gestureResponseDistance: 24 };

/**
 * Opens the profile's screens as normal screens, even above a modal. As modals, they would have empty space for the
 * status bar twice on iPhones: their own and that of the modal.
 */
export const ProfileGroupOptions: StackNavigationOptions = {
  ...edgeOptions,
  presentation: StackPresentation.Card,
  headerShown: false,
};
