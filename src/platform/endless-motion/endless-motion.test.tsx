import { render } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Animated } from 'react-native';
import { EndlessMotion } from '.';

const endlessWait = new Promise(() => {});
const Pause = ({ isHidden }: { isHidden: boolean }) => {
  if (isHidden) throw endlessWait;
  return null;
};

/** Hides its content in the same way as the navigation hides screens. */
const Screen = ({ isHidden = false }) => (
  <Suspense>
    <Pause isHidden={isHidden} />
    <EndlessMotion property="rotate" from="0deg" to="360deg" duration={2000} />
  </Suspense>
);

it('stands still while its screen is hidden, and then starts from the beginning', () => {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  jest
    .spyOn(Animated, 'loop')
    .mockReturnValue({ start: note('start'), stop: note('stop'), reset: note('reset') });
  const { rerender, unmount } = render(<Screen />);
  rerender(<Screen isHidden />);
  expect(calls).toEqual(['start', 'reset']);
  rerender(<Screen />);
  expect(calls).toEqual(['start', 'reset', 'start']);
  unmount();
  expect(calls).toEqual(['start', 'reset', 'start', 'reset']);
});
