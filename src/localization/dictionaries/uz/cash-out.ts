import type { cashOut as english } from '../en/cash-out';
import type { Texts } from '../texts';

export const cashOut: Texts<typeof english> = {
  'sell for': '{{amount}} ga sotish',
  'confirm sale for': 'Sotishni tasdiqlash:',
  'bet amount has changed': "Sotish miqdori o'zgardi",
  sell: 'Sotish',
  'update amount': 'Miqdorni yangilash',
  'sell bet is not possible': "Garovni sotib bo'lmaydi",
  'bet successfully sold': 'Garov muvaffaqiyatli sotildi',
  'amount changed or sale not available': "Miqdor o'zgardi yoki garovni sotib bo'lmaydi",
  'currently impossible to sell a bet': "Hozir garovni sotib bo'lmaydi",
  'selling bet is no available': "Garovni sotib bo'lmaydi",
  'bet sold': 'Garov sotildi',
  'sale bet': 'Garovni sotish',
  'sale bet suggestion': 'Siz haqiqatan ham ushbu garovni {{amount}} ga sotmoqchimisiz?',
  'sell bet': 'Sotish',
};
