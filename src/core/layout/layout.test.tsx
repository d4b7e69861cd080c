import { Keyboard } from 'react-native';
import { LayoutService } from './layout-service';

it('follows the keyboard with a single listener, even if started repeatedly', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const layout = new LayoutService();
  layout.setInsets({ top: 47, bottom: 34 });
  await layout.init();
  const count = listen.mock.calls.length;
  await layout.init();
  expect(listen).toHaveBeenCalledTimes(count);
  expect([layout.keyboardIsVisible, layout.bottomInsetWithKeyboard]).toEqual([false, 34]);

  layout.setKeyboardHeight(300);
  expect([layout.keyboardIsVisible, layout.bottomInsetWithKeyboard]).toEqual([true, 300]);
});
