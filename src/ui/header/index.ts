// `ProfileHeader` isn't exported here, so that it loads after the first screen. Import it from its own file.
export { HeaderRounded } from './HeaderRounded';
export { NavBar } from './NavBar';
export { NavigationBack } from './NavigationBack';
export { TopBar } from './TopBar';
export { EOpacity, STYLE_TOP_BAR_HEIGHT, type TopBarColors, TopBarConfig } from './top-bar-config';
export { galleryIconSlot, type UserBlockProps, userBlockSlot } from './top-bar-slot';
