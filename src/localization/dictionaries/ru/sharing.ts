import type { sharing as english } from '../en/sharing';
import type { Texts } from '../texts';

export const sharing: Texts<typeof english> = {
  'share event': 'Поделиться событием',
  'share match and odds': 'Поделитесь матчем и коэффициентами',
  'send picture': 'Отправить картинкой',
  'share link': 'Поделиться ссылкой',
  'image saved': 'Изображение сохранено',
  'share cart': 'Поделиться корзиной',
  'share events and odds': 'Поделитесь событиями и коэффициентами',
  share: 'Поделиться',
  'save image': 'Сохранить изображение',
};
