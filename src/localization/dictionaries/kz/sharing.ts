import type { sharing as english } from '../en/sharing';
import type { Texts } from '../texts';

export const sharing: Texts<typeof english> = {
  'share event': 'Оқиғамен бөлісу',
  'share match and odds': 'Матчпен және коэффициенттермен бөлісіңіз',
  'send picture': 'Сурет ретінде жіберу',
  'share link': 'Сілтемемен бөлісу',
  'image saved': 'Сурет сақталды',
  'share cart': 'Себетпен бөлісу',
  'share events and odds': 'Оқиғалармен және коэффициенттермен бөлісіңіз',
  share: 'Бөлісу',
  'save image': 'Суретті сақтау',
};
