// The closed sets of texts in the server's fields. A text that stands in none of them passes unchanged.
export * from './account';
export * from './bets';
export * from './errors';
export * from './events';
export * from './games';
export * from './markets';
export * from './payments';
