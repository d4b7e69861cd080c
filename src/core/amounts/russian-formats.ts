// Making a formatter costs far more than using it, and lists of bets use these for every row. By themselves, since odds
// are drawn without them: the first formatter of all held up the first odds of a slow phone by 80 ms.
export const russianFormat = new Intl.NumberFormat('ru-RU');

export const russianFormatWithHundredths = new Intl.NumberFormat('ru-RU', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
});
