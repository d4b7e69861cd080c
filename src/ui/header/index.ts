// `HeaderRounded` and `ProfileHeader` aren't exported here, so that they load after the first screen. Import each from
// its own file.
export { NavBar } from './NavBar';
export { NavigationBack } from './NavigationBack';
export { TopBar } from './TopBar';
export { EOpacity, STYLE_TOP_BAR_HEIGHT, type TopBarColors, TopBarConfig } from './top-bar-config';
export { galleryIconSlot, type UserBlockProps, userBlockSlot } from './top-bar-slot';
