/** Returns when the finger caused the event that a gesture handler is handling. */
export const getTouchTime = () => {
  'worklet';
  return Date.now();
};
