import { DevComponent } from '@/previews/DevComponent';
import { galleryIconSlot } from '@/ui/header';

export const fillForPreviews = () => {
  // The gallery's code is missing in release builds for phones.
  galleryIconSlot.fill(DevComponent ?? (() => null));
};
