import { createToken } from '@/core/ioc';
import { AppMetrica } from '@/platform/analytics';
import { buildConfig } from '@/platform/build-config';
import type { EAPP_METRICA_EVENTS } from './events';

/** Reports the user's actions to the analytics service. Actions before `init` has finished aren't reported. */
export class AppMetricaService {
  #isActivated = false;

  init = async () => {
    const key = buildConfig.APP_METRICA_API_KEY;
    if (this.#isActivated || !key) return;
    try {
      await AppMetrica.init(key);
      this.#isActivated = true;
    } catch {
      // Ignore a failed start of the analytics service, because the app also works without analytics.
    }
  };

  reportEvent = async (event: EAPP_METRICA_EVENTS, params?: object) => {
    if (this.#isActivated) await AppMetrica.reportEvent(event, params ?? null);
  };
}

export const IAppMetricaServiceTid = createToken<AppMetricaService>('IAppMetricaService');
