import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';
import { VideoPlayer } from '.';

jest.mock('../operating-system', () => ({ isAndroid: true }));

type Change = { status?: string; isPlaying?: boolean };

const mockPlayer = {
  playing: true,
  status: 'readyToPlay',
  keepScreenOnWhilePlaying: true,
  play: jest.fn(),
  replaceAsync: jest.fn(async (_source: { uri: string }) => {}),
  addListener: jest.fn((_name: string, _listener: (change: Change) => void) => ({ remove: () => {} })),
};
jest.mock('expo-video', () => ({ useVideoPlayer: jest.fn(() => mockPlayer), VideoView: () => null }));

const emit = (event: string, change: Change) => {
  for (const [name, listener] of mockPlayer.addListener.mock.calls) if (name === event) listener(change);
};

it('ignores a new signature of the address until the next failure or return, and doesn’t start a video that the user has paused', async () => {
  jest.useFakeTimers();
  let changeAppState = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: () => {} } as never;
  });
  const { rerender } = render(<VideoPlayer source="film?signed=1" />);
  rerender(<VideoPlayer source="film?signed=2" />);
  expect(new Set(jest.mocked(useVideoPlayer).mock.calls.map(([source]) => JSON.stringify(source))).size).toBe(
    1,
  );
  const loaded = () => mockPlayer.replaceAsync.mock.calls.splice(0).map(([{ uri }]) => uri);

  const leaveAndReturn = (playing: boolean) => {
    mockPlayer.playing = playing;
    for (const state of ['inactive', 'background', 'inactive', 'active']) changeAppState(state);
    return loaded();
  };
  expect([leaveAndReturn(true), leaveAndReturn(false)]).toEqual([[], ['film?signed=2']]);

  rerender(<VideoPlayer source="film?signed=3" />);
  const fail = async () => {
    emit('statusChange', { status: 'error' });
    await act(() => jest.advanceTimersByTimeAsync(3000));
    return loaded();
  };
  expect(await fail()).toEqual(['film?signed=3']);

  const pauseBefore = async (milliseconds: number, interrupt: () => unknown) => {
    emit('playingChange', { isPlaying: true });
    emit('playingChange', { isPlaying: false });
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    mockPlayer.play.mockClear();
    await interrupt();
    await act(() => jest.advanceTimersByTimeAsync(0));
    return mockPlayer.play.mock.calls.length;
  };
  // If the video paused five seconds before its connection failed, the user has paused it, so it stays paused
  // afterwards. If it paused only 100 ms before, the failure has paused it, so it plays again. The same applies if the
  // user leaves the app.
  for (const interrupt of [fail, () => leaveAndReturn(false)])
    expect([await pauseBefore(5000, interrupt), await pauseBefore(100, interrupt)]).toEqual([0, 1]);
});

it('loads the latest address once if the user plays a video again after its end', async () => {
  mockPlayer.addListener.mockClear();
  mockPlayer.replaceAsync.mockClear();
  const { rerender } = render(<VideoPlayer source="film?half=1" />);
  rerender(<VideoPlayer source="film?half=2" />);
  const play = () => act(async () => emit('playingChange', { isPlaying: true }));
  await play();
  expect(mockPlayer.replaceAsync).not.toHaveBeenCalled();
  emit('playToEnd', {});
  emit('playingChange', { isPlaying: false });
  await play();
  await play();
  expect(mockPlayer.replaceAsync.mock.calls).toEqual([[expect.objectContaining({ uri: 'film?half=2' })]]);
});

it('lets an Android phone turn its screen off while the video fails, and sets no value twice', () => {
  jest.useFakeTimers();
  const set = jest.fn();
  let value = true;
  Object.defineProperty(mockPlayer, 'keepScreenOnWhilePlaying', {
    get: () => value,
    set: (next: boolean) => {
      value = next;
      set(next);
    },
  });
  mockPlayer.addListener.mockClear();
  render(<VideoPlayer source="film" />);
  emit('playingChange', { isPlaying: true });
  for (const status of ['error', 'loading', 'error']) emit('statusChange', { status });
  emit('playingChange', { isPlaying: true });
  expect(set.mock.calls).toEqual([[false], [true]]);
});
