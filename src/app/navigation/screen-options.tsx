import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { useMemo } from 'react';
import { isAndroid, isIOS } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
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
  // On iPhones, leave out the black layer that would lie behind a modal and the status bar. In the light theme, the time
  // and the battery are black, too.
  cardOverlayEnabled: isIOS ? false : undefined,
};

export const slideFromBottom: StackNavigationOptions = TransitionPresets.ModalSlideFromBottomIOS;

/**
 * The height of the upper part of a modal by which users can pull the modal down: the handle and a part of the title.
 */
const PULLED_HEIGHT = 44;

/** On iPhones, the distance between the status bar and a modal. */
const GAP_ABOVE_CARD = isAndroid ? 0 : 10;

/**
 * Returns the options of a modal with a handle at the top to pull it down. Call this hook in an `observer`, because the
 * height of the status bar may only be known after the app's start.
 */
export const useModalCardOptions = (): StackNavigationOptions => {
  const { top } = useInject(ILayoutServiceTid).insets;
  return useMemo(
    () => ({
      presentation: StackPresentation.Modal,
      // On Android, a modal starts below the status bar. The previous screen stays visible behind the status bar.
      ...(isAndroid && {
        gestureEnabled: true,
        cardStyle: { marginTop: top, borderTopRightRadius: 10, borderTopLeftRadius: 10 },
        detachPreviousScreen: false,
        // Leave out the dark layer behind the modal, because it would also lie behind the status bar. In the light theme,
        // the time and the battery are black, too.
        cardOverlayEnabled: false,
      }),
      // This distance is measured from the top of the window.
      gestureResponseDistance: top + GAP_ABOVE_CARD + PULLED_HEIGHT,
      headerShown: true,
      header: () => <HeaderGrabber />,
    }),
    [top],
  );
};

/**
 * Lets users go back by a swipe only if it starts at the left edge of the screen. Otherwise, a swipe in a game or over
 * the market groups of a match could close the screen.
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
