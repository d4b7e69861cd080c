// All functions share these formatters, because creating one takes far longer than using it. They have a file of their
// own, so that the start of the app doesn't create them: on a slow phone, this delayed the first odds by 80 ms.
export const russianFormat = new Intl.NumberFormat('ru-RU');

export const russianFormatWithHundredths = new Intl.NumberFormat('ru-RU', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
});
