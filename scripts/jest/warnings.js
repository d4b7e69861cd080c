const { format } = require('node:util');

// A run that passes prints nothing, or nobody would see a real warning. A test that means to cause one mocks it.
const warnings = [];
for (const method of ['warn', 'error']) {
  const print = console[method];
  console[method] = (...words) => {
    warnings.push(format(...words));
    print(...words);
  };
}

afterEach(() => {
  const told = warnings.splice(0);
  if (told.length > 0) throw new Error(`It warned of something:\n${told.join('\n')}`);
});
