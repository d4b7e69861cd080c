import { createToken } from '@/core/ioc';
import { readClipboard, writeClipboard } from '@/platform/clipboard';

export class ClipboardService {
  copyValue = writeClipboard;

  /** Reads it anew each time: another app may have written since. */
  getValue = readClipboard;
}

export const IClipboardServiceTid = createToken<ClipboardService>('IClipboardService');
