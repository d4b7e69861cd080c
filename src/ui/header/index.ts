export { HeaderRounded } from './HeaderRounded';
export { NavBar } from './NavBar';
export { NavigationBack } from './NavigationBack';
export { ProfileHeader } from './ProfileHeader';
export { TopBar } from './TopBar';
export { EOpacity, STYLE_TOP_BAR_HEIGHT, type TopBarColors, TopBarConfig } from './top-bar-config';
export { galleryIconPlace, type UserBlockProps, userBlockPlace } from './top-bar-place';
