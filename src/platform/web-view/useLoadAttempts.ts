import { useEffect, useState } from 'react';
import { useEffectEvent } from '../effect-event';

/**
 * If nothing of a page has arrived after this time, request the page again. The browser may have sent the first request over
 * an old connection that no longer works, and would wait for minutes. Each further attempt may take three times as long,
 * because the server or the connection may be slow.
 */
const ARRIVAL_TIME_SECONDS = 10;
/**
 * From the second attempt on, the user is told after this time that the page is late. Don't do so earlier, because the
 * second attempt may also be the first one with a connection, and slow pages need some seconds.
 */
const MESSAGE_DELAY_SECONDS = 5;

/**
 * Counts the attempts to load a page in an iframe. Each attempt needs a new iframe. `isLate` becomes true if a further
 * attempt takes longer than `MESSAGE_DELAY_SECONDS`, and false when a part of the page arrives.
 *
 * `page` is the page's address or text. Pass undefined for a page that opens by sending a form, because a payment could be
 * sent twice. `isRepeatable` is false if the server may have received the first request and must not receive another. The
 * page is then only requested again if the first attempt started offline.
 */
export const useLoadAttempts = (
  page: string | undefined,
  isRepeatable: boolean,
  hasArrived: () => boolean,
) => {
  const [attempt, setAttempt] = useState(1);
  const [isLate, setIsLate] = useState(false);
  const [lastPage, setLastPage] = useState(page);
  // Count the attempts for each page anew. Otherwise, the user would soon be told that a page after a late one is late, too.
  if (page !== lastPage) {
    setLastPage(page);
    setAttempt(1);
    setIsLate(false);
  }
  const checkArrival = useEffectEvent(hasArrived);

  useEffect(() => {
    if (!page || navigator.onLine) return;
    const start = () => setAttempt(attempt + 1);
    window.addEventListener('online', start);
    return () => window.removeEventListener('online', start);
  }, [page, attempt]);

  useEffect(() => {
    if (!page || !isRepeatable) return;
    let seconds = 0;
    const timer = setInterval(() => {
      seconds += 1;
      if (checkArrival()) {
        setIsLate(false);
        clearInterval(timer);
      } else if (seconds >= ARRIVAL_TIME_SECONDS * 3 ** (attempt - 1)) setAttempt(attempt + 1);
      else if (attempt > 1 && seconds >= MESSAGE_DELAY_SECONDS) setIsLate(true);
    }, 1000);
    return () => clearInterval(timer);
  }, [page, attempt, isRepeatable, checkArrival]);

  const retry = () => {
    setIsLate(false);
    setAttempt(attempt + 1);
  };
  return { attempt, isLate, retry };
};
