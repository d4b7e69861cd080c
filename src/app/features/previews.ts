import { DevComponent } from '@/previews/DevComponent';
import { galleryIconPlace } from '@/ui/header';

export const fillForPreviews = () => {
  // Absent from phones' builds that nobody develops with.
  galleryIconPlace.fill(DevComponent ?? (() => null));
};
