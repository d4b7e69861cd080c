export { CannotStart } from './server/cannot-start';
export { type Clock, manualClock } from './server/clock';
export type { Fault } from './server/faults';
export type { ScenarioName } from './server/scenarios';
export { type Sandbox, type SandboxOptions, startSandbox } from './server/start';
export type * from './world';
