import type { commonWords as english } from '../en/common-words';
import type { Texts } from '../texts';

export const commonWords: Texts<typeof english> = {
  more: 'Yana',
  close: 'Yopish',
  delete: "O'chirish",
  cancel: 'Bekor qilish',
  confirm: 'Tasdiqlash',
  send: 'Yuborish',
  'show text': "Matnni ko'rsatish",
  hide: 'Yashirish',
  paste: 'Joylash',
  clear: 'Tozalash',
  reset: 'Tozalash',
};
