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
  // In a browser a screen of the window's height would otherwise grow with its content, out of the user's reach.
  cardStyle: { flex: 1, overflow: 'hidden' },
};

/** On Android a modal starts below the status bar, and what lies beneath stays in sight. */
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

/** The strip and what a finger on it covers of the title, but nothing of a page or a form below. */
const PULLED_HEIGHT = 44;

/** The navigator measures from the window's upper edge, and a card begins below the status bar; an iPhone's a bit lower. */
const heightAboveCard = isAndroid
  ? (StatusBar.currentHeight ?? 0)
  : (initialWindowMetrics?.insets.top ?? 0) + 10;

/** A modal with a strip at the top to pull it down by. */
export const modalCardOptions: StackNavigationOptions = {
  ...modalOptions,
  gestureResponseDistance: heightAboveCard + PULLED_HEIGHT,
  headerShown: true,
  header: () => <HeaderGrabber />,
};

/** A card leaves sideways by its very edge, as elsewhere on an iPhone: what begins further in belongs to a game or a text. */
export const edgeOptions: StackNavigationOptions = { gestureResponseDistance: 24 };

/** They keep room for the status bar themselves: over a modal, as which they would come there, an iPhone would do so twice. */
export const ProfileGroupOptions: StackNavigationOptions = {
  ...edgeOptions,
  presentation: StackPresentation.Card,
  headerShown: false,
};
