import { act, fireEvent, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { setLauncherIcon } from '@/platform/launcher-icon';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { AppIconPicker } from './AppIconPicker';
import { ChangeAppIconService, IChangeAppIconServiceTid } from './change-app-icon-service';

jest.mock('@/platform/launcher-icon', () => ({ keepsLauncherIcon: true, setLauncherIcon: jest.fn() }));

bindSingle(IChangeAppIconServiceTid, ChangeAppIconService, IMMKVStorageServiceTid);

const marked = () => screen.getAllByRole('radio').indexOf(screen.getByRole('radio', { checked: true }));

it('marks the new icon only if the system has accepted it', async () => {
  container.get(IChangeAppIconServiceTid).init();
  renderInKit(<AppIconPicker />);
  const press = async (index: number, isTaken: boolean) => {
    jest.mocked(setLauncherIcon).mockResolvedValue(isTaken);
    await act(async () => void fireEvent.press(screen.getAllByRole('radio')[index] as never));
  };
  await press(2, false);
  expect(marked()).toBe(0);
  await press(2, true);
  expect(marked()).toBe(2);
});
