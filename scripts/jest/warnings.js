const { format } = require('node:util');

// Tests that print a warning fail, so that new warnings are noticed. A test that expects a warning mocks the console.
const warnings = [];
for (const method of ['warn', 'error']) {
  const print = console[method];
  console[method] = (...words) => {
    warnings.push(format(...words));
    print(...words);
  };
}

afterEach(() => {
  const warned = warnings.splice(0);
  if (warned.length > 0) throw new Error(`The test printed a warning:\n${warned.join('\n')}`);
});
