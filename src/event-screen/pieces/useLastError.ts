import { useState } from 'react';
import type { ErrorPayload, RequestState } from '@/api/errors';

/**
 * Returns the error of the last completed request. It stays the same while the request is repeated, so that the page
 * doesn't flicker.
 */
export const useLastError = ({ loading, error }: Pick<RequestState, 'loading' | 'error'>) => {
  const [lastError, setLastError] = useState<ErrorPayload | null>(null);
  if (!loading && lastError !== error) setLastError(error);
  return loading ? lastError : error;
};
