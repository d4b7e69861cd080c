import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { closeApp, setLauncherIcon } from '@/platform/launcher-icon';
import * as system from '@/platform/operating-system';
import { ChangeAppIconService } from './change-app-icon-service';

jest.mock('@/platform/launcher-icon', () => ({
  keepsLauncherIcon: true,
  setLauncherIcon: jest.fn(),
  closeApp: jest.fn(),
}));
jest.mock('@/platform/operating-system', () => ({ __esModule: true, isAndroid: false, isIOS: false }));

const switchIcon = jest.mocked(setLauncherIcon);

const start = () => {
  const storage = new MMKVStorageService();
  storage.init();
  const service = new ChangeAppIconService(storage);
  service.init();
  return service;
};

beforeEach(() => jest.clearAllMocks());

it.each([
  ['Android', true, 'ic_launcher3', 'accepts', ['ic_launcher3', 'ic_launcher3', 1]],
  ['Android', true, 'ic_launcher3', 'refuses', ['ic_launcher3', 'ic_launcher2', 1]],
  ['Android', true, 'ic_launcher3', 'fails to carry out', ['ic_launcher3', 'ic_launcher2', 0]],
  ['Android', true, 'ic_launcher1', 'accepts', ['', 'ic_launcher1', 1]],
  ['iOS', false, 'ic_launcher3', 'accepts', ['icLauncher3', 'ic_launcher3', 0]],
  ['iOS', false, 'ic_launcher1', 'accepts', ['', 'ic_launcher1', 0]],
  ['iOS', false, 'ic_launcher9', 'accepts', [undefined, 'ic_launcher2', 0]],
])(
  'on %s (closes the app: %s), handles a change of the icon to %s that the system %s',
  async (_, isAndroid, icon, result, expected) => {
    const service = start();
    switchIcon.mockResolvedValue(true);
    await service.changeAppIcon('ic_launcher2');
    jest.clearAllMocks();
    Object.assign(system, { isAndroid, isIOS: !isAndroid });
    if (result === 'fails to carry out') switchIcon.mockRejectedValue(new Error('no such icon'));
    else switchIcon.mockResolvedValue(result === 'accepts');

    await service.changeAppIcon(icon);
    const [requestedIcon] = switchIcon.mock.lastCall ?? [];
    expect([requestedIcon, service.currentIcon, jest.mocked(closeApp).mock.calls.length]).toEqual(expected);
    expect(start().currentIcon).toBe(service.currentIcon);
  },
);
