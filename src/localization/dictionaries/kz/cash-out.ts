import type { cashOut as english } from '../en/cash-out';
import type { Texts } from '../texts';

export const cashOut: Texts<typeof english> = {
  'sell for': '{{amount}} сомасына сату',
  'confirm sale for': 'Сатуды растау:',
  'bet amount has changed': 'Сату сомасы өзгерді',
  sell: 'Сату',
  'update amount': 'Соманы жаңарту',
  'sell bet is not possible': 'Ставканы сату мүмкін емес',
  'bet successfully sold': 'Ставка сәтті сатылды',
  'amount changed or sale not available': 'Сома өзгерді немесе сату қолжетімсіз',
  'currently impossible to sell a bet': 'Қазір ставканы сату мүмкін емес',
  'selling bet is no available': 'Ставканы сату қолжетімсіз',
  'bet sold': 'Ставка сатылды',
  'sale bet': 'Ставканы сату',
  'sale bet suggestion': 'Сіз шынымен осы ставканы {{amount}} сомасына сатқыңыз келеді ме?',
  'sell bet': 'Сату',
};
