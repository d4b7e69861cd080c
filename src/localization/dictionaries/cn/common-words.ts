import type { commonWords as english } from '../en/common-words';
import type { Texts } from '../texts';

export const commonWords: Texts<typeof english> = {
  more: '更多',
  close: '关闭',
  delete: '删除',
  cancel: '取消',
  confirm: '确认',
  send: '提交',
  'show text': '显示文字',
  hide: '隐藏',
  paste: '粘贴',
  clear: '清除',
  reset: '重置',
};
