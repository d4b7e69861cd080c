const { default: TestSequencer } = require('@jest/test-sequencer');

const isNewDrill = ({ context, duration }) =>
  context.config.displayName.name === 'drills' && duration === undefined;

/**
 * Starts the drills first, because they take longest. Jest itself starts long tests first, but only if it remembers
 * their durations from an earlier run.
 */
module.exports = class extends TestSequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isNewDrill(other) - isNewDrill(one));
  }
};
