import { DevComponent } from '@/previews/DevComponent';
import { galleryIconSlot } from '@/ui/header';

export const fillForPreviews = () => {
  // The button opens a gallery of all components for developers. Release builds for phones don't contain the gallery.
  galleryIconSlot.fill(DevComponent ?? (() => null));
};
