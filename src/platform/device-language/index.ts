import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** The language of the device's first preferred locale, without its region. */
export const getDeviceLanguage = () => getLocales()[0].languageCode ?? '';

/** A phone's language is changed in its settings, so the app learns of it when the user comes back. */
export const onDeviceLanguageChange = (listener: () => void) => {
  let known = getDeviceLanguage();
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' || getDeviceLanguage() === known) return;
    known = getDeviceLanguage();
    listener();
  });
};

/** A page tells screen readers and fonts what language it is in; a phone has no place for that. */
export const setPageLanguage = (_language: string) => {};
