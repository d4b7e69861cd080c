export { type DrawingProps, drawing } from './drawing';
export { later } from './later';
export { sportDrawing } from './sport-drawing';
