export const showFocusedField = (..._place: unknown[]) => {};
