// Texts that the server uses in its fields. Unknown texts are passed on unchanged.
export * from './account';
export * from './bets';
export * from './errors';
export * from './events';
export * from './games';
export * from './markets';
export * from './payments';
