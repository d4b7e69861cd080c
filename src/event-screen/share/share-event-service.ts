import { createRef, type RefObject } from 'react';
import type { View } from 'react-native';
import { createToken } from '@/core/ioc';
import type { LocalizationService } from '@/localization/localization-service';
import { sharePicture, shareText } from '@/platform/share-sheet';
import { takePicture } from '@/platform/view-picture';
import type { SnackbarStore } from '@/ui/overlays/snackbar';

const FILE_NAME = 'QuelmarEventImage.png';

const capture = ({ current }: RefObject<View | null>) => {
  if (!current) throw new Error('What would be on the picture is not drawn');
  return takePicture(current);
};

/** Makes the picture of an event and hands it, or the event's address, to other apps. */
export class ShareEventService {
  /** What the header shows of the event. */
  readonly viewShotRef = createRef<View>();
  /** The whole picture, in which the former is the middle part. */
  readonly viewShotSavedImageRef = createRef<View>();
  /** Of the header's picture; empty if there is none that one would share. */
  uriSavedImage = '';
  uri = '';

  readonly #snackbars: SnackbarStore;
  readonly #localization: LocalizationService;

  constructor(snackbars: SnackbarStore, localization: LocalizationService) {
    this.#snackbars = snackbars;
    this.#localization = localization;
  }

  /** What the header shows folded has names cut short and other parts cut off: no picture is taken of that. */
  async captureViewShot(isPresentable: boolean) {
    this.uriSavedImage = isPresentable ? await capture(this.viewShotRef) : '';
  }

  async captureViewSavedImageShot() {
    this.uri = await capture(this.viewShotSavedImageRef);
  }

  async shareImage() {
    const isSaved = await sharePicture(this.uri, FILE_NAME);
    if (isSaved) this.#snackbars.add({ label: this.#localization.get('image saved') });
  }

  async shareLink(url: string) {
    const isCopied = await shareText(url);
    if (isCopied) this.#snackbars.add({ label: this.#localization.get('link copied') });
  }
}

export const IShareEventServiceTid = createToken<ShareEventService>('IShareEventService');
