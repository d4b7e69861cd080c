/** Runs the listeners of deferred code in `act`, because that code may arrive at any time during a test. */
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
