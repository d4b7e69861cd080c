const { cleanupAsync } = require('@testing-library/react-native/pure');

// Unmount components as soon as a test ends. The testing library waits a moment first, in which timers of components may
// end if the machine is busy, and React would print a warning.
afterEach(cleanupAsync);
