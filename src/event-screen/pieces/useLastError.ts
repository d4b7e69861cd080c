import { useState } from 'react';
import type { ErrorPayload, RequestState } from '@/api/errors';

/**
 * How a repeated request has last ended. That holds until the next one has ended too, or each try would change what is
 * shown.
 */
export const useLastError = ({ loading, error }: Pick<RequestState, 'loading' | 'error'>) => {
  const [lastError, setLastError] = useState<ErrorPayload | null>(null);
  if (!loading && lastError !== error) setLastError(error);
  return loading ? lastError : error;
};
