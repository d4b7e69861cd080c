import { PermissionsAndroid, Platform } from 'react-native';
import { requestNotifications } from '.';

it.each([
  [32, 'granted'],
  [33, 'blocked'],
])('on Android API %i, reports notifications as %s if the user was never asked', async (version, result) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never);
  const refusal = PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN;
  jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(async ([permission]) => ({ [permission as string]: refusal }) as never);
  expect(await requestNotifications()).toBe(result);
});
