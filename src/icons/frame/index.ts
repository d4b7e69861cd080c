export { type DrawingProps, drawing } from './drawing';
export { sportDrawing } from './sport-drawing';
export { whenDrawn } from './when-drawn';
