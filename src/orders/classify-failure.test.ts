import { AxiosError } from 'axios';
import { classifyFailure } from './classify-failure';

it.each([
  [400, 'refused'],
  [401, 'unsent'],
  [408, 'unknown'],
  [500, 'failed'],
  [504, 'unknown'],
])('takes a response with status %d for "%s"', (status, result) => {
  const error = new AxiosError('', '', undefined, undefined, { status } as never);
  expect(classifyFailure(error)).toBe(result);
});
