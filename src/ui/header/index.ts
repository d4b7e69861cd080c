// What the first screen doesn't draw is imported by its own file: ProfileHeader.
export { HeaderRounded } from './HeaderRounded';
export { NavBar } from './NavBar';
export { NavigationBack } from './NavigationBack';
export { TopBar } from './TopBar';
export { EOpacity, STYLE_TOP_BAR_HEIGHT, type TopBarColors, TopBarConfig } from './top-bar-config';
export { galleryIconSlot, type UserBlockProps, userBlockSlot } from './top-bar-slot';
