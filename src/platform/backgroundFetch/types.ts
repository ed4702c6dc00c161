/**
 * Narrower than the standard `fetch`: a string address, and options required.
 */
export type BackgroundFetch = (url: string, options: RequestInit) => Promise<Response>;
