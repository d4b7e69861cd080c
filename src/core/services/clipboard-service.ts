import { createToken } from '@/core/ioc';
import { readClipboard, writeClipboard } from '@/platform/clipboard';

export class ClipboardService {
  copyValue = writeClipboard;

  /** Reads the clipboard again each time, because another app may have changed it. */
  getValue = readClipboard;
}

export const IClipboardServiceTid = createToken<ClipboardService>('IClipboardService');
