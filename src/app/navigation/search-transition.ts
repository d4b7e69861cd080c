import type { StackCardInterpolationProps } from '@react-navigation/stack';

/**
 * The search screen moves up by a fourteenth of the screen's height, and stays almost transparent for the first half.
 */
export const SearchScreenInterpolator = ({ current, layouts }: StackCardInterpolationProps) => ({
  cardStyle: {
    opacity: current.progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.3, 1] }),
    transform: [
      {
        translateY: current.progress.interpolate({
          inputRange: [0, 1],
          outputRange: [layouts.screen.height * 0.07, 0],
        }),
      },
    ],
  },
});
