import type { commonWords as english } from '../en/common-words';
import type { Texts } from '../texts';

export const commonWords: Texts<typeof english> = {
  more: 'Тағы',
  close: 'Жабу',
  delete: 'Жою',
  cancel: 'Бас тарту',
  confirm: 'Растау',
  send: 'Жіберу',
  'show text': 'Мәтінді көрсету',
  hide: 'Жасыру',
  paste: 'Қою',
  clear: 'Тазалау',
  reset: 'Тазалау',
};
