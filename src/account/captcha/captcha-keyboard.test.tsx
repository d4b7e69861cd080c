import { act } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { WebView } from '@/ui/web-view';
import { Captcha } from './Captcha';

jest.mock('@/ui/web-view', () => ({ WebView: jest.fn(() => null) }));

it('closes the keyboard only when the captcha asks the user to do something', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReturnValue(undefined);
  renderInKit(<Captcha onSolve={() => {}} onClose={() => {}} onFail={() => {}} />);
  const post = (type: string) => {
    const data = JSON.stringify({ type });
    act(() => jest.mocked(WebView).mock.lastCall?.[0].onMessage?.({ nativeEvent: { data } }));
  };
  post('solved');
  expect(dismiss).not.toHaveBeenCalled();
  post('shown');
  expect(dismiss).toHaveBeenCalledTimes(1);
});
