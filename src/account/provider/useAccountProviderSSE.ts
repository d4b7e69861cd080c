import { useEffect } from 'react';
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

/** Updates the balance as soon as it changes on the server. */
export const useAccountProviderSSE = ({ getEventSource, accountId }: BalanceStreamOptions) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const address = useAppSelector((state) => selectSseConfiguration(state, accountId));
  const token = useAppSelector(selectAccessToken);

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
    const requestAccount = () => dispatch(accountProviderActions.getDefaultAccount());
    let hasBeenOpen = false;
    stream.addEventListener('open', () => {
      hasBeenOpen = true;
      // The stream sends only new changes of the balance. Request the account, because the balance may have changed
      // before the stream was open.
      requestAccount();
    });
    stream.addEventListener('error', () => {
      // If the stream has never been open, antivirus software or a proxy may block it. Request the account after each
      // attempt instead. If the stream was open before, the server is probably down. Wait until the stream is open
      // again, because requests from all phones would overload the server.
      if (!hasBeenOpen) requestAccount();
    });
    return () => {
      stream.removeAllEventListeners();
      stream.close();
    };
  }, [dispatch, getState, getEventSource, address, token]);
};
