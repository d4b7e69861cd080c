export { bindSingle, container, createToken, type Token } from './container';
export { IocProvider, useInject } from './react';
