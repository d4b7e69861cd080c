import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { StatusBar } from 'react-native';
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

/** A modal with a strip at the top to pull it down by. */
export const modalCardOptions: StackNavigationOptions = {
  ...modalOptions,
  headerShown: true,
  header: () => <HeaderGrabber />,
};

export const ProfileGroupOptions: StackNavigationOptions = { headerShown: false };
