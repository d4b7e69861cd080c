const watchOn = (system: string, listener: (height: number) => void) => {
  const listen = jest.fn();
  jest.isolateModules(() => {
    const { Keyboard, Platform } = require('react-native');
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(Keyboard, 'addListener').mockImplementation(listen);
    require('.').watchKeyboard(listener, () => 48);
  });
  return Object.fromEntries(listen.mock.calls);
};

it.each([
  ['android', 'keyboardDidShow', 288],
  ['ios', 'keyboardWillShow', 336],
])('tells on %s all that is covered, the system’s bar of 48 points included', (system, shown, height) => {
  const listener = jest.fn();
  watchOn(system, listener)[shown]({ endCoordinates: { height } });
  expect(listener).toHaveBeenCalledWith(336);
});
