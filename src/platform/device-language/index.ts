import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** The language of the device's first preferred locale, without its region. */
export const getDeviceLanguage = () => getLocales()[0].languageCode ?? '';

/** Checks the language when the user returns to the app, because it can only be changed in the phone's settings. */
export const onDeviceLanguageChange = (listener: () => void) => {
  let known = getDeviceLanguage();
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' || getDeviceLanguage() === known) return;
    known = getDeviceLanguage();
    listener();
  });
};

/** Does nothing on phones. In a browser, this tells screen readers and fonts the language of the page. */
export const setPageLanguage = (_language: string) => {};
