import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { SwipeableAreaV2 } from '.';

jest.mock('react-native-gesture-handler', () => ({
  ...jest.requireActual('react-native-gesture-handler'),
  GestureDetector: jest.fn(() => null),
}));

it('moves the content with the finger on the UI thread, even if the app is busy', () => {
  renderInKit(<SwipeableAreaV2 scrollDirection={['horizontal']} />);
  const drag = jest.mocked(GestureDetector).mock.lastCall?.[0].gesture as PanGesture;
  expect(drag.handlers.isWorklet).toContain(true);
  expect(drag.handlers.isWorklet).not.toContain(false);
});
