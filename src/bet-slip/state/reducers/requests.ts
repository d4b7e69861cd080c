import type { ErrorPayload, RequestState } from '@/api/errors';

export const start = (request: RequestState) => {
  request.loading = true;
  request.error = null;
};

export const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.error = error;
};
