/*
 * Turns failures into the JSON error format that the app reads. Code throws an `ApiError`, and
 * `respondWithError` answers with its status and puts its other fields into the body.
 */
import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** An error that the app receives in the betting server's format. */
export class ApiError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    readonly title: string,
    readonly detail = '',
  ) {
    super(title);
  }
}

export const notFound = (detail: string) => new ApiError(404, 'NOT_FOUND', 'Not found', detail);

export const invalidRequest = (detail: string) =>
  new ApiError(400, 'INVALID_REQUEST', 'Invalid request', detail);

export function respondWithError(context: Context, error: Error) {
  // Only errors of other kinds are logged. They are answered as a 500, with their message as
  // `detail`.
  if (!(error instanceof ApiError)) console.error(error);
  const { status, code, title, detail } =
    error instanceof ApiError ? error : new ApiError(500, 'SERVER_ERROR', 'Server error', error.message);
  return context.json({ errors: [{ code, title, detail, reasons: [] }] }, status);
}
