import { DevComponent } from '@/previews/DevComponent';
import { galleryIconSlot } from '@/ui/header';

export const fillForPreviews = () => {
  // Absent from phones' builds that nobody develops with.
  galleryIconSlot.fill(DevComponent ?? (() => null));
};
