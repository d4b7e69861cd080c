import { createToken } from '@/core/ioc';
import { AppMetrica } from '@/platform/analytics';
import { buildConfig } from '@/platform/build-config';
import type { EAPP_METRICA_EVENTS } from './events';

/** Counts what users do. Nobody waits for it, and events before its activation are dropped. */
export class AppMetricaService {
  #isActivated = false;

  init = async () => {
    const key = buildConfig.APP_METRICA_API_KEY;
    if (this.#isActivated || !key) return;
    try {
      await AppMetrica.init(key);
      this.#isActivated = true;
    } catch {
      // The app goes on uncounted.
    }
  };

  reportEvent = async (event: EAPP_METRICA_EVENTS, params?: object) => {
    if (this.#isActivated) await AppMetrica.reportEvent(event, params ?? null);
  };
}

export const IAppMetricaServiceTid = createToken<AppMetricaService>('IAppMetricaService');
