/** The language of the browser's first preferred locale, without its region. */
export const getDeviceLanguage = () => navigator.language.split('-')[0] ?? '';

export const onDeviceLanguageChange = (listener: () => void) =>
  window.addEventListener('languagechange', listener);

export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
