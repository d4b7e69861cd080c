// All icons that the first screen doesn't need. They are loaded together, in one script.
export * as basket from './basket/deferred';
export * as biometric from './biometric/deferred';
export * as casino from './casino/deferred';
export * as duotone from './duotone/deferred';
export * as eventInfo from './event-info/deferred';
export * as eventTab from './event-tab/deferred';
export * as filled from './filled/deferred';
export * as flags from './flags/deferred';
export * as footballStatistics from './football-statistics/deferred';
export * as general from './general/deferred';
export * as line from './line/deferred';
export * as menu from './menu/deferred';
export * as payment from './payment/deferred';
export * as sport from './sport/deferred';
export * as status from './status/deferred';
export * as vendors from './vendors/deferred';
