export * from './deposits';
export * from './histories';
export * from './methods';
export * from './withdrawals';
