export * from './deposits';
export * from './methods';
export * from './withdrawals';
