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
  // Without this, browsers let a screen grow with its content, and users can't scroll to the end.
  cardStyle: { flex: 1, overflow: 'hidden' },
};

/** On Android, modals start below the status bar, and the previous screen stays visible. */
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

/** The height in which users can pull a modal down: its handle and a part of the title, but not the page below. */
const PULLED_HEIGHT = 44;

/**
 * The distance from the top of the window to the top of a modal. Added to the height of the gesture area below, because
 * the navigator measures this area from the top of the window.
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
 * Lets users go back by a swipe from the left edge only, because swipes further inside may belong to a game or a text.
 */
export const edgeOptions: StackNavigationOptions = { gestureResponseDistance: 24 };

/**
 * Opens the profile's screens as normal cards, because they leave room for the status bar themselves. Above a modal,
 * they would otherwise open as modals, and iPhones would leave that room twice.
 */
export const ProfileGroupOptions: StackNavigationOptions = {
  ...edgeOptions,
  presentation: StackPresentation.Card,
  headerShown: false,
};
