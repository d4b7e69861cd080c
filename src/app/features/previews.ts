import { DevComponent } from '@/previews/DevComponent';
import { galleryIconPlace } from '@/ui/header';

export const fillForPreviews = () => {
  galleryIconPlace.fill(DevComponent);
};
