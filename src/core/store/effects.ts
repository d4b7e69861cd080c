import type { Action, UnknownAction } from '@reduxjs/toolkit';
import type { Buffer, Channel, EventChannel, Task } from 'redux-saga';
import * as untyped from 'redux-saga/effects';
import type { RootState } from './root-state';

export type { ActionPattern, Effect } from 'redux-saga/effects';
export { cancel, put, takeEvery, takeLatest } from 'redux-saga/effects';

/**
 * An instruction for redux-saga, such as `delay(1000)`. `yield*` carries it out and returns the result with the right
 * type. With `yield`, TypeScript doesn't know the type of the result.
 */
export type TypedEffect<Result> = untyped.Effect & {
  [Symbol.iterator](): Generator<untyped.Effect, Result, unknown>;
};

function* run(this: untyped.Effect): Generator<untyped.Effect, unknown, unknown> {
  return yield this;
}

const typed = <Result>(effect: untyped.Effect) =>
  Object.assign(effect, { [Symbol.iterator]: run }) as TypedEffect<Result>;

/**
 * The type that a workflow receives when it waits for a value. For a generator or a promise, this is the type of its
 * result. Other values are returned unchanged.
 */
type ResultOf<Value> =
  Value extends Generator<unknown, infer Result, never>
    ? Result
    : Value extends PromiseLike<infer Result>
      ? Result
      : Value;

type EffectResult<Value> = Value extends TypedEffect<infer Result> ? Result : ResultOf<Value>;

// biome-ignore lint/suspicious/noExplicitAny: each creator has its own parameters
type ActionCreator = (...args: any[]) => Action;

export function select(): TypedEffect<RootState>;
export function select<Args extends unknown[], Result>(
  selector: (state: RootState, ...args: Args) => Result,
  ...args: Args
): TypedEffect<Result>;
export function select(...args: unknown[]) {
  return typed(untyped.select(...(args as [() => unknown])));
}

export const call = <Args extends unknown[], Result>(fn: (...args: Args) => Result, ...args: Args) =>
  typed<ResultOf<Result>>(untyped.call(fn, ...args));

export function take<Item extends object>(channel: Channel<Item> | EventChannel<Item>): TypedEffect<Item>;
export function take<Creators extends ActionCreator[]>(
  creators: Creators,
): TypedEffect<ReturnType<Creators[number]>>;
export function take<Matched extends Action = UnknownAction>(
  pattern: untyped.ActionPattern<Matched>,
): TypedEffect<Matched>;
export function take(source: unknown) {
  return typed(untyped.take(source as untyped.ActionPattern));
}

/** Returns the result of the effect that ended first. The results of the others are undefined. */
export const race = <Effects extends Record<string, unknown> | readonly unknown[] | []>(effects: Effects) =>
  typed<{ -readonly [Name in keyof Effects]?: EffectResult<Effects[Name]> }>(
    untyped.race(effects as Record<string, unknown>),
  );

export const all = <Effects extends Record<string, unknown> | readonly unknown[] | []>(effects: Effects) =>
  typed<{ -readonly [Name in keyof Effects]: EffectResult<Effects[Name]> }>(
    untyped.all(effects as Record<string, unknown>),
  );

export const delay = (milliseconds: number) => typed<true>(untyped.delay(milliseconds));

export const fork = <Args extends unknown[]>(fn: (...args: Args) => unknown, ...args: Args) =>
  typed<Task>(untyped.fork(fn, ...args));

export const spawn = <Args extends unknown[]>(fn: (...args: Args) => unknown, ...args: Args) =>
  typed<Task>(untyped.spawn(fn, ...args));

export const join = (task: Task) => typed<unknown>(untyped.join(task));

export const actionChannel = <Creators extends ActionCreator[]>(creators: Creators, buffer: Buffer<Action>) =>
  typed<Channel<ReturnType<Creators[number]>>>(untyped.actionChannel(creators, buffer));
