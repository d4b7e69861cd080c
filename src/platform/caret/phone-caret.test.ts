import { renderHook } from '@testing-library/react-native';
import * as system from '../operating-system';
import { useCaret } from '.';

jest.mock('../operating-system', () => ({ __esModule: true, isAndroid: true }));

afterEach(() => jest.restoreAllMocks());

const setUp = () => {
  const { result } = renderHook(() => useCaret({ current: { setSelection: jest.fn() } as never }));
  const { props, read } = result.current;
  const call = (name: keyof typeof props, nativeEvent = {}) => props[name]?.({ nativeEvent } as never);
  /** Android doesn't report the position if it is the same as in the last report. */
  const tap = (reported?: number) => {
    call('onPressIn');
    call('onFocus');
    if (reported !== undefined) call('onSelectionChange', { selection: { start: reported, end: reported } });
  };
  return { tap, read, focus: () => call('onFocus'), leave: () => call('onBlur') };
};

it('puts the caret where the user has tapped, although Android reports only changed positions', () => {
  const { tap, read, leave } = setUp();
  tap();
  expect(read()).toEqual({ start: 0, end: 0 });
  leave();
  tap(2);
  expect(read()).toEqual({ start: 2, end: 2 });
  leave();
  tap();
  expect(read()).toEqual({ start: 2, end: 2 });
});

it('leaves the caret at the end if the user has tapped beside the text', () => {
  const { focus, read } = setUp();
  focus();
  expect(read()).toBeUndefined();
});

it('waits for the position on iPhones, which always report it', () => {
  jest.replaceProperty(system, 'isAndroid', false);
  const { tap, read } = setUp();
  tap();
  expect(read()).toBeUndefined();
});
