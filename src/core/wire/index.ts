// The texts that the server uses in its fields, such as the status of a bet. If the server sends a text that is missing
// here, the app keeps it unchanged.
export * from './account';
export * from './bets';
export * from './errors';
export * from './events';
export * from './games';
export * from './markets';
export * from './payments';
