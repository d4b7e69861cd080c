import type { commonWords as english } from '../en/common-words';
import type { Texts } from '../texts';

export const commonWords: Texts<typeof english> = {
  more: 'Еще',
  close: 'Закрыть',
  delete: 'Удалить',
  cancel: 'Отмена',
  confirm: 'Подтвердить',
  send: 'Отправить',
  'show text': 'Показать текст',
  hide: 'Скрыть',
  paste: 'Вставить',
  clear: 'Очистить',
  reset: 'Сбросить',
};
