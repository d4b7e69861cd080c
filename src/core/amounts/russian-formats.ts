// Creating these formatters takes long: at the start of the app, it delayed the first odds by 80 ms on a slow phone.
// Therefore, they have a file of their own, which the app only loads when it first needs them.
export const russianFormat = new Intl.NumberFormat('ru-RU');

export const russianFormatWithHundredths = new Intl.NumberFormat('ru-RU', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
});
