import { LogBox } from 'react-native';
import { createToken } from '@/core/ioc';
import { buildConfig } from '@/platform/build-config';

const isOn = (text: string) => {
  try {
    return !!JSON.parse(text);
  } catch {
    return false;
  }
};

/** Hides development warnings that don't require any action. */
export class LogBoxService {
  init = () => {
    if (isOn(buildConfig.HIDE_LOGS ?? '')) LogBox.ignoreLogs(['Require cycle:']);
  };
}

export const ILogBoxServiceTid = createToken<LogBoxService>('ILogBoxService');
