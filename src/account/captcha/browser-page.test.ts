import { act, renderHook } from '@testing-library/react-native';
import { useCaptchaPage } from './useCaptchaPage.web';

it('gives up if browsers can’t load the captcha’s page, or not within 15 seconds', () => {
  jest.useFakeTimers();
  const open = (...events: ('onNavigationStateChange' | 'onLoadEnd')[]) => {
    const onFail = jest.fn();
    const { result } = renderHook(() =>
      useCaptchaPage({ address: '', siteKey: '', colorScheme: 'dark' }, onFail),
    );
    act(() => {
      for (const event of events) result.current[event]();
    });
    return [14_999, 1].map((time) => {
      act(() => jest.advanceTimersByTime(time));
      return onFail.mock.calls.length;
    });
  };
  expect(open()).toEqual([0, 1]);
  expect(open('onLoadEnd')).toEqual([1, 1]);
  expect(open('onNavigationStateChange', 'onLoadEnd')).toEqual([0, 0]);
  jest.useRealTimers();
});
