import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';

/** Such as "1.4.9 (412)": version and build. */
export const appVersion = `${nativeApplicationVersion} (${nativeBuildVersion})`;

export const deviceName = Device.deviceName ?? Device.modelName ?? '';
