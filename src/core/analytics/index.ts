export { AppMetricaService, IAppMetricaServiceTid } from './app-metrica-service';
export { EAPP_METRICA_EVENTS } from './events';
