import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';

/** The version and the build number, such as "1.4.9 (412)". */
export const appVersion = `${nativeApplicationVersion} (${nativeBuildVersion})`;

export const deviceName = Device.deviceName ?? Device.modelName ?? '';
