/** What follows the first screen comes in its own time, which a test can't have its `act` wait for. */
jest.mock('@/core/later', () => {
  const { createLater, ...rest } = jest.requireActual('@/core/later');
  const { act } = jest.requireActual('@testing-library/react-native/pure');
  return {
    ...rest,
    createLater: (read) => {
      const later = createLater(read);
      return { ...later, subscribe: (listener) => later.subscribe(() => act(listener)) };
    },
  };
});
