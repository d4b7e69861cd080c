import { useState } from 'react';
import type { ErrorPayload, RequestState } from '@/api/errors';

/**
 * Returns the error of the last completed request, even while the next request is running. Otherwise, an error message
 * would disappear for a moment during each retry.
 */
export const useLastError = ({ loading, error }: Pick<RequestState, 'loading' | 'error'>) => {
  const [lastError, setLastError] = useState<ErrorPayload | null>(null);
  if (!loading && lastError !== error) setLastError(error);
  return loading ? lastError : error;
};
