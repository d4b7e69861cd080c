import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { accountUpdate } from '@/api/models/account';
import { receive } from '@/api/records/receive';
import { selectSseConfiguration } from '@/core/config';
import { selectAccessToken } from '@/core/storage';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { jsonParse } from '@/core/utils/json';
import type { openEventSource } from '@/platform/event-source';
import { accountProviderActions } from './slice';

interface BalanceStreamOptions {
  getEventSource: typeof openEventSource;
  accountId?: string;
}

/** With a new token comes the account. A stream that opens later than this may have missed what moved since. */
const IN_TIME = 2000;

/** Money that moves on the server shows at once. */
export const useAccountProviderSSE = ({ getEventSource, accountId }: BalanceStreamOptions) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const address = useAppSelector((state) => selectSseConfiguration(state, accountId));
  const token = useAppSelector(selectAccessToken);

  const tokenCameAt = useRef(0);
  useEffect(() => {
    if (token) tokenCameAt.current = Date.now();
  }, [token]);

  useEffect(() => {
    if (!address || !token) return;
    // It connects again by itself, but always with these headers: a new token takes a new stream.
    const stream = getEventSource(address, { headers: { Authorization: `Bearer ${token}` } });
    stream.addEventListener('message', ({ data = '' }) => {
      // It is closed a moment after its user has left, and may speak until then.
      const message = selectAccessToken(getState()) === token && jsonParse(data);
      if (!message) return;
      const update = receive('A message', accountUpdate, message);
      const { setBalance, getDefaultAccount } = accountProviderActions;
      // Who can't read by how much the money has moved asks for it.
      dispatch(update ? setBalance(update) : getDefaultAccount());
    });
    let hasMissed = false;
    for (const type of ['error', 'pending'] as const) {
      stream.addEventListener(type, () => {
        hasMissed = true;
      });
    }
    stream.addEventListener('open', () => {
      const isLate = Date.now() - tokenCameAt.current > IN_TIME;
      // It tells changes only, and some may have come before, or while it was lost.
      if (isLate || hasMissed) dispatch(accountProviderActions.getDefaultAccount());
      hasMissed = false;
    });
    return () => {
      stream.removeAllEventListeners();
      stream.close();
    };
  }, [dispatch, getState, getEventSource, address, token]);
};
