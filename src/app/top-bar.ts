import { UnauthorizedData } from '@/account/sign-in/UnauthorizedData';
import { DevComponent } from '@/previews/DevComponent';
import { topBarSlots } from '@/ui/header';

/** What features put into the top bar. */
export const fillTopBar = () => {
  topBarSlots.UserBlock = UnauthorizedData;
  topBarSlots.GalleryIcon = DevComponent;
};
