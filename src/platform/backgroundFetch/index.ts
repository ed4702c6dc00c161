import { fetch } from "expo/fetch";
import type { BackgroundFetch } from "./types";

/** Another HTTP client than the global `fetch`: it works while an Android app is in the background. */
export const fetchInBackground: BackgroundFetch = (url, options) =>
	fetch(url, options as Parameters<typeof fetch>[1]) as unknown as Promise<Response>;
