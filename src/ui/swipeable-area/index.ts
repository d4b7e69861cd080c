export { type SwipeableAreaRef, SwipeableAreaV2 } from './SwipeableAreaV2';
