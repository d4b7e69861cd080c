/**
 * A header for simulated pages of other companies, such as payment pages. This server sends them from the app's own
 * address, so without the header, a page in a frame could read the app's tokens or navigate the whole window.
 */
export const ISOLATION_HEADER = ['content-security-policy', 'sandbox allow-scripts allow-forms'] as const;
