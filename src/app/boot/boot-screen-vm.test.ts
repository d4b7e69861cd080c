import { LayoutService } from '@/core/layout';
import { BootScreenVM } from './boot-screen-vm';

it('forgets the open keyboard when Android starts the screens again', () => {
  const layout = new LayoutService();
  const boot = new BootScreenVM({} as never, layout, {} as never);
  boot.init();
  layout.setKeyboardHeight(300);
  boot.init();
  expect(layout.keyboardIsVisible).toBe(false);
});
