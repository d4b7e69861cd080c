// One script with all drawings that follow the first screen.
export * as basket from './basket/rest';
export * as biometric from './biometric/rest';
export * as casino from './casino/rest';
export * as duotone from './duotone/rest';
export * as eventInfo from './event-info/rest';
export * as eventTab from './event-tab/rest';
export * as filled from './filled/rest';
export * as flags from './flags/rest';
export * as footballStatistics from './football-statistics/rest';
export * as general from './general/rest';
export * as line from './line/rest';
export * as menu from './menu/rest';
export * as payment from './payment/rest';
export * as sport from './sport/rest';
export * as status from './status/rest';
export * as vendors from './vendors/rest';
