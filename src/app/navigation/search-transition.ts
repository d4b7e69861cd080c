import type { StackCardInterpolationProps } from '@react-navigation/stack';

/**
 * The animation that opens the search screen: the screen moves up by 7% of its height and fades in, slowly at first.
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
