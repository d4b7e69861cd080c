import { act, render } from '@testing-library/react-native';
import { loadDeferred } from '@/core/later';
import { IconGoogle } from './general';

it('reserves the space of an icon that hasn’t loaded yet', async () => {
  const { toJSON } = render(<IconGoogle size={30} />);
  const isDrawn = () => JSON.stringify(toJSON()).includes('"d":"M');
  const room = toJSON();
  expect(isDrawn()).toBe(false);
  expect(room).toMatchObject({ props: { bbWidth: 30, bbHeight: 30 } });
  await act(loadDeferred);
  expect(isDrawn()).toBe(true);
  expect(toJSON()).toMatchObject({ props: { bbWidth: 30, bbHeight: 30 } });
});
