// Some tests replace `Math.random` to get the same numbers in each run. Jest calls it, too, when it reads the stack of
// an error. Give Jest the real function, so that it doesn't use up the test's numbers.
const { random } = Math;
const { prepareStackTrace } = Error;

Error.prepareStackTrace = (...parameters) => {
  const { random: randomOfDrill } = Math;
  Math.random = random;
  try {
    return prepareStackTrace(...parameters);
  } finally {
    Math.random = randomOfDrill;
  }
};
