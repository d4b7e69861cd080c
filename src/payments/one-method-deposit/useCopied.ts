import { useState } from 'react';
import { useInject } from '@/core/ioc';
import { IClipboardServiceTid } from '@/core/services/clipboard-service';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';

const COPY_RESET_TIMEOUT = 5000;

/**
 * Returns a function that copies the text. For five seconds after this, `isCopied` is true, and the button shows
 * "Copied". Then the message "Link copied" appears instead.
 */
export const useCopied = (text: string) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { copyValue } = useInject(IClipboardServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const [isCopied, setIsCopied] = useState(false);

  const copy = async () => {
    if (!text || !(await copyValue(text)) || isCopied) return;
    setIsCopied(true);
    setTimeout(() => {
      addNotification({ title: get('link copied') });
      setIsCopied(false);
    }, COPY_RESET_TIMEOUT);
  };
  return { isCopied, copy };
};
