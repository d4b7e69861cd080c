import type { DevicePermission } from '@/platform/permissions';
import * as permissions from '@/platform/permissions';
import { PermissionsService } from './permissions-service';

jest.mock('@/platform/permissions', () => ({
  ...jest.requireActual('@/platform/permissions/results'),
  checkPermission: jest.fn(),
  requestPermissions: jest.fn(),
}));
const { checkPermission, requestPermissions } = jest.mocked(permissions);

it.each([
  [['granted', 'denied', 'blocked'], 'blocked'],
  [['unavailable', 'denied', 'granted'], 'denied'],
  [['granted', 'unavailable'], 'unavailable'],
  [['granted', 'granted'], 'granted'],
] as const)('combines the results %j into %s', async (results, result) => {
  requestPermissions.mockResolvedValue([...results]);
  expect(await new PermissionsService().requestMultiple([])).toBe(result);
});

it('reports permissions as unavailable if the device fails', async () => {
  checkPermission.mockRejectedValue(new Error());
  requestPermissions.mockRejectedValue(new Error());
  const service = new PermissionsService();
  const permission = 'camera' as DevicePermission;
  expect(await Promise.all([service.check(permission), service.request(permission)])).toEqual([
    'unavailable',
    'unavailable',
  ]);
});
