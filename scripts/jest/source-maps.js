// Jest sorts source maps with `Math.random` when the stack of an error is read. Let only Jest use the real function,
// because some tests replace it to get the same numbers in each run.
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
