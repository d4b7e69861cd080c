import { writeClipboard } from '../clipboard';

/** Returns false if the browser has no share sheet. A sheet that the user closes counts as opened. */
const openSheet = async (content: ShareData) => {
  if (!navigator.canShare?.(content)) return false;
  try {
    await navigator.share(content);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError';
  }
};

const save = (address: string, name: string) => {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
};

export const sharePicture = async (address: string, name: string) => {
  const content = await (await fetch(address)).blob();
  if (await openSheet({ files: [new File([content], name, { type: content.type })] })) return false;
  save(address, name);
  return true;
};

export const shareText = async (text: string) => !(await openSheet({ text })) && writeClipboard(text);
