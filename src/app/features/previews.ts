import { DevComponent } from '@/previews/DevComponent';
import { galleryIconSlot } from '@/ui/header';

export const fillForPreviews = () => {
  // `DevComponent` is a button in the top bar. It opens a gallery of all components for developers, which release
  // builds for phones don't contain.
  galleryIconSlot.fill(DevComponent ?? (() => null));
};
