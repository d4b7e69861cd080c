/**
 * A header for simulated external pages, such as payment pages. This server sends them from the app's own address, so
 * without the header, a page in an iframe could read the app's tokens or navigate the whole window.
 */
export const ISOLATION_HEADER = ['content-security-policy', 'sandbox allow-scripts allow-forms'] as const;
