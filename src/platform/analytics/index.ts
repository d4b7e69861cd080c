import Metrica from '@appmetrica/react-native-analytics';

export const AppMetrica = {
  init: async (apiKey: string) =>
    Metrica.activate({
      apiKey,
      // Addresses that open the app carry sign-in codes.
      appOpenTrackingEnabled: false,
      locationTracking: false,
      // Crashes have their own monitoring.
      crashReporting: false,
      nativeCrashReporting: false,
    }),

  reportEvent: async (name: string, params: object | null) => Metrica.reportEvent(name, params ?? undefined),
};
