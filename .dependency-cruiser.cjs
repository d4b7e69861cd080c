/** From the top floor down: code imports from its own floor's folder and from the floors below it. */
const floors = [
  ['app'],
  ['previews', 'profile', 'results'],
  ['event-lists', 'event-screen', 'bets-history', 'payments', 'external-games'],
  ['bet-slip'],
  ['markets'],
  ['sports-data'],
  ['account'],
  ['ui', 'icons'],
  ['localization'],
  ['api'],
  ['core'],
  ['platform'],
];

const WAYS_OUT =
  'Take what is needed from above as a value or a registration made by app/, react to a shared action, ' +
  'or move the piece down to the lowest floor where all its users reach it.';

const inFolders = (folders) => `^src/(${folders.join('|')})/`;

const upward = floors.slice(1).map((rooms, index) => ({
  name: `${rooms.join('-and-')}-looks-up`,
  comment: WAYS_OUT,
  severity: 'error',
  from: { path: inFolders(rooms) },
  to: { path: inFolders(floors.slice(0, index + 1).flat()) },
}));

// ui and icons share a floor and know each other; features that share one don't.
const sideways = floors
  .filter((rooms) => rooms.length > 1 && !rooms.includes('ui'))
  .map((rooms) => ({
    name: `${rooms.join('-and-')}-look-sideways`,
    comment: `Features on one floor don't import each other. ${WAYS_OUT}`,
    severity: 'error',
    from: { path: '^src/([^/]+)/', pathNot: `^src/(?!(${rooms.join('|')})/)` },
    to: { path: inFolders(rooms), pathNot: '^src/$1/' },
  }));

module.exports = {
  forbidden: [
    ...upward,
    ...sideways,
    {
      name: 'no-cycle',
      comment: `Modules that import each other load in an order nobody chose. ${WAYS_OUT}`,
      severity: 'error',
      from: {},
      // What comes later may lead back to what has asked for it.
      to: { circular: true, viaOnly: { dependencyTypesNot: ['dynamic-import'] } },
    },
    {
      name: 'rooms-in-a-circle',
      comment:
        'Rooms of one feature that need each other can only be read together. What several use gets its own.',
      severity: 'error',
      scope: 'folder',
      from: { path: inFolders(floors.flat()) },
      to: { circular: true },
    },
    {
      name: 'folder-without-floor',
      comment: 'A new folder under src/ gets its floor in .dependency-cruiser.cjs.',
      severity: 'error',
      from: { path: '^src/', pathNot: inFolders([...floors.flat(), 'assets']) },
      to: {},
    },
    {
      name: 'app-and-sandbox-apart',
      comment: 'They meet over HTTP only, as the app and the real server do.',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^(sandbox|scripts|journeys|drills)/' },
    },
    {
      name: 'sandbox-and-app-apart',
      comment: 'They meet over HTTP only, as the app and the real server do.',
      severity: 'error',
      from: { path: '^sandbox/' },
      to: { path: '^(src|scripts|journeys|drills)/' },
    },
    {
      name: 'world-alone',
      comment: 'The simulated world knows nothing of requests and streams.',
      severity: 'error',
      from: { path: '^sandbox/world/' },
      to: { path: '^sandbox/(?!world/)' },
    },
    {
      name: 'package-missing',
      comment: 'A package that code imports stands in package.json.',
      severity: 'error',
      from: {},
      to: { dependencyTypes: ['unknown', 'undetermined', 'npm-no-pkg', 'npm-unknown'] },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      extensions: [
        '.ts',
        '.tsx',
        '.native.ts',
        '.native.tsx',
        '.js',
        '.jsx',
        '.json',
        '.cjs',
        '.mjs',
        '.d.ts',
      ],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
    },
    moduleSystems: ['es6', 'cjs'],
  },
};
