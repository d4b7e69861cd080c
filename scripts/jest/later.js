/**
 * The app loads some of its code after the start, and then notifies components. Wrap these notifications in `act`,
 * because they may come at any time during a test.
 */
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
