export { SwipeableAreaV2 } from './SwipeableAreaV2';
