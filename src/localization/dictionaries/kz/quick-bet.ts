import type { quickBet as english } from '../en/quick-bet';
import type { Texts } from '../texts';

export const quickBet: Texts<typeof english> = {
  set: 'Орнату',
  'quick bet': 'Жылдам ставка',
  'quick bet amount': 'Жылдам ставка сомасы',
  'clear basket': 'Себетті тазалау',
  'clear basket for quick bet': 'Жылдам ставканы қосу немесе өшіру үшін себетті тазалаңыз',
  'active quick bet': 'Белсенді',
  'not active quick bet': 'Белсенді емес',
  'quick bet description one': 'Жылдам ставка сомасын белгілеңіз',
  'quick bet description two': 'Ставка жасау үшін коэффициентті 2 секунд басып тұрыңыз',
  'set up': 'Баптау',
  'quick bet activated': 'Жылдам ставка қосулы',
  'ordinar amount': '{{amount}} сомасына дара ставка',
  'quick bet enabled': 'Жылдам ставка қосулы',
  'press button 2 sec': 'Батырманы 2 секунд басып тұрыңыз',
};
