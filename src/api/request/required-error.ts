class RequiredError extends Error {
  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
    this.name = 'RequiredError';
  }
}

/** Throws if the value is null or undefined. An empty text, 0, false and an empty list are valid. */
export function assertParamExists(operation: string, field: string, value: unknown) {
  if (value === null || value === undefined) throw new RequiredError(field, operation);
}
