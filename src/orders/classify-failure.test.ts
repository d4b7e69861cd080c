import { AxiosError } from 'axios';
import { globalConfig } from '@/core/config';
import { classifyFailure } from './classify-failure';

const classify = (status: number, code?: string) => {
  const data = code && { errors: [{ code }] };
  return classifyFailure(new AxiosError('', '', undefined, undefined, { status, data } as never));
};

it.each([
  [400, 'refused'],
  [401, 'unsent'],
  [408, 'unknown'],
  [409, 'refused'],
  [500, 'failed'],
  [504, 'unknown'],
])('takes a response with status %d for "%s"', (status, result) => {
  expect(classify(status)).toBe(result);
});

it('takes status 409 for an unknown result if requests have ids, unless the error code is known', () => {
  globalConfig.ORDER_ID_HEADER = 'Idempotency-Key';
  expect(classify(409)).toBe('unknown');
  expect(classify(409, 'BETS_INSUFFICIENT_BALANCE')).toBe('refused');
});
