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

/**
 * The balance stream should open this soon after the app has received a token. If it opens later, the app requests the
 * account again, because the balance may have changed in the meantime.
 */
const MAX_OPENING_TIME_MS = 2000;

/** Updates the balance as soon as it changes on the server. */
export const useAccountProviderSSE = ({ getEventSource, accountId }: BalanceStreamOptions) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const address = useAppSelector((state) => selectSseConfiguration(state, accountId));
  const token = useAppSelector(selectAccessToken);

  const tokenReceivedAt = useRef(0);
  useEffect(() => {
    if (token) tokenReceivedAt.current = Date.now();
  }, [token]);

  useEffect(() => {
    if (!address || !token) return;
    // Open a new stream of balance changes for each new token, because a stream sends the same headers whenever it
    // reconnects.
    const stream = getEventSource(address, { headers: { Authorization: `Bearer ${token}` } });
    stream.addEventListener('message', ({ data = '' }) => {
      // Ignore changes of the balance that still arrive after the user has logged out.
      const message = selectAccessToken(getState()) === token && jsonParse(data);
      if (!message) return;
      const update = receive('A message', accountUpdate, message);
      const { setBalance, getDefaultAccount } = accountProviderActions;
      // Request the account if the server's message about the new balance can't be read.
      dispatch(update ? setBalance(update) : getDefaultAccount());
    });
    let wasInterrupted = false;
    for (const type of ['error', 'pending'] as const) {
      stream.addEventListener(type, () => {
        wasInterrupted = true;
      });
    }
    stream.addEventListener('open', () => {
      const isLate = Date.now() - tokenReceivedAt.current > MAX_OPENING_TIME_MS;
      // The stream sends only new changes of the balance, so request the account if the app may have missed a change.
      if (isLate || wasInterrupted) dispatch(accountProviderActions.getDefaultAccount());
      wasInterrupted = false;
    });
    return () => {
      stream.removeAllEventListeners();
      stream.close();
    };
  }, [dispatch, getState, getEventSource, address, token]);
};
