import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store';
import { urlParams } from '@/core/utils/addresses';
import { enumIncludes } from '@/core/utils/values';
import { usePageQuery } from '@/platform/page-address';
import { selectPaymentModalType } from './selectors';
import { useTogglePaymentModal } from './useTogglePaymentModal';
import { EPaymentModalTypes, PAYMENT_QUERY_PARAM } from './vocabulary';

/**
 * @kept Not used by this app, but by other apps that share this code and whose payment pages send the user back to the
 * URL of a screen. Reads the result of the deposit from the URL, and removes it there once the user has seen it.
 */
export const useShowPaymentModal = () => {
  const { query, dropQuery } = usePageQuery();
  const setResult = useTogglePaymentModal();
  const result = useAppSelector(selectPaymentModalType);
  const previous = useRef(result);
  const resultInUrl = urlParams(query).get(PAYMENT_QUERY_PARAM);

  useEffect(() => {
    setResult(enumIncludes(EPaymentModalTypes, resultInUrl) ? resultInUrl : null);
  }, [resultInUrl, setResult]);

  useEffect(() => {
    if (previous.current && !result) dropQuery();
    previous.current = result;
  }, [result, dropQuery]);
};
