import type { AuthService } from '@/account/session/auth-service';
import type { ReduxService } from '@/core/store/redux-service';
import { reportReturn } from '@/platform/app-return';
import { AppStateService } from './app-state-service';

it('retries requests after the token was renewed, and at once when only the connection was lost', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick'] });
  const dispatched: string[] = [];
  const dispatch = ({ type }: { type: string }) => void dispatched.push(type.replace(/.*\//, ''));
  const auth = { renewOnReturn: async () => void dispatch({ type: 'token' }) };
  new AppStateService(auth as unknown as AuthService, { dispatch } as unknown as ReduxService).init();
  const comeBackFrom = async (cause: 'background' | 'sleep' | 'offline') => {
    dispatched.length = 0;
    reportReturn({ cause, since: 0 });
    await new Promise(process.nextTick);
    return [...dispatched];
  };
  expect(await comeBackFrom('background')).toEqual(['token', 'appResumed', 'refreshMainPage', 'retryNow']);
  expect(await comeBackFrom('sleep')).toEqual(['appResumed', 'refreshMainPage']);
  expect(await comeBackFrom('offline')).toEqual(['retryNow']);
  jest.useRealTimers();
});
