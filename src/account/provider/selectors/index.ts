export * from './coupons';
export * from './forms';
export * from './game-tokens';
export * from './money';
export * from './user';
