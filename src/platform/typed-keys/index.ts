/** Does nothing on phones, which report keys only to text fields. */
export const watchTypedKeys = (_onKey: (key: string) => boolean) => () => {};
