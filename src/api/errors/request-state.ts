import type { ErrorPayload } from './error-payload';

/** The progress of one request. */
export interface RequestState {
  loading: boolean;
  error: ErrorPayload | null;
  /** The same data is being pulled to refresh. */
  refreshLoading: boolean;
  /** An answer has come since the start. */
  loaded: boolean;
  /** When the last answer came, by the device's clock. Only where something depends on it. */
  answeredAt?: number;
  /** When the request that it answered had left. What it brought may be as old. */
  askedAt?: number;
}

export const requestInitialState: RequestState = {
  loading: false,
  error: null,
  refreshLoading: false,
  loaded: false,
};

/** @kept Tells a request that was never made, whose `loading` is absent, from one that has ended. */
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
