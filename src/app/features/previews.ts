import { DevComponent } from '@/previews/DevComponent';
import { galleryIconSlot } from '@/ui/header';

export const fillForPreviews = () => {
  // Release builds for phones don't contain the gallery of components.
  galleryIconSlot.fill(DevComponent ?? (() => null));
};
