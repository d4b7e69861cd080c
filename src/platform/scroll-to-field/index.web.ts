export const scrollToFocusedField = (..._place: unknown[]) => {};
