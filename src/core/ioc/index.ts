export { bindEach, bindSingle, container, createToken, type Token } from './container';
export { IocProvider, StandInProvider, type StandIns, useInject } from './react';
