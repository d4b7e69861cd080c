import type { sharing as english } from '../en/sharing';
import type { Texts } from '../texts';

export const sharing: Texts<typeof english> = {
  'share event': '分享赛事',
  'share match and odds': '分享比赛和赔率',
  'send picture': '以图片发送',
  'share link': '以链接分享',
  'image saved': '图片已保存',
  'share cart': '分享投注单',
  'share events and odds': '分享赛事和赔率',
  share: '分享',
  'save image': '保存图片',
};
