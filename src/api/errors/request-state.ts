import type { ErrorPayload } from './error-payload';

export interface RequestState {
  loading: boolean;
  error: ErrorPayload | null;
  /** True while the user refreshes the data by pulling the page down. */
  refreshLoading: boolean;
  /** True after a request for this data has ended. In some slices, only a successful request counts. */
  loaded: boolean;
  /** Device time at which the requested data last arrived. Most slices don't set it. */
  respondedAt?: number;
  /** When the app sent the last successful request, by the device's clock. */
  requestedAt?: number;
}

export const requestInitialState: RequestState = {
  loading: false,
  error: null,
  refreshLoading: false,
  loaded: false,
};

/**
 * @kept Not used by this app, but by other apps that share this code and must know whether a request was ever sent:
 * `loading` is absent until then.
 */
export const requestInitialStateNew: Partial<RequestState> = { error: null, refreshLoading: false };

export const startRequest = (request: RequestState) => {
  request.loading = true;
  request.error = null;
};

export const endRequest = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.refreshLoading = false;
  request.error = error;
};
