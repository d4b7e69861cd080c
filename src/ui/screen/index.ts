export { HeaderGrabber } from './HeaderGrabber';
export { NavigationRightBlock } from './NavigationRightBlock';
export { NavigationTitleHeader } from './NavigationTitleHeader';
export { OutdatedNotice } from './OutdatedNotice';
export { EScreenContainerType, ScreenContainer } from './ScreenContainer';
export { ScreenWrapper } from './ScreenWrapper';
export { TitleHeader } from './TitleHeader';
