/**
 * A header for pages of other companies, which the sandbox serves from the app's own address. Without it, a page in a
 * frame could read the app's tokens or navigate the whole window.
 */
export const ISOLATION_HEADER = ['content-security-policy', 'sandbox allow-scripts allow-forms'] as const;
