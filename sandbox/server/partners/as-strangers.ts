/**
 * The header of partners' pages, which come from the app's own address. Without it a page in a frame could read the
 * app's tokens, and lead the whole window away.
 */
export const AS_STRANGERS = ['content-security-policy', 'sandbox allow-scripts allow-forms'] as const;
