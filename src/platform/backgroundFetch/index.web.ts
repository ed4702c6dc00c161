/*
 * Passes the request straight to the browser's own `fetch`.
 */
import type { BackgroundFetch } from "./types";

export const fetchInBackground: BackgroundFetch = (url, options) => fetch(url, options);
