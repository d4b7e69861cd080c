import Metrica from '@appmetrica/react-native-analytics';

export const AppMetrica = {
  init: async (apiKey: string) =>
    Metrica.activate({
      apiKey,
      // Don't report the addresses that open the app, because they contain sign-in codes.
      appOpenTrackingEnabled: false,
      locationTracking: false,
      // Crashes are reported by `platform/monitoring`.
      crashReporting: false,
      nativeCrashReporting: false,
    }),

  reportEvent: async (name: string, params: object | null) => Metrica.reportEvent(name, params ?? undefined),
};
