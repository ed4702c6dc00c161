import { fetch } from "expo/fetch";
import type { BackgroundFetch } from "./types";

/** Works while an Android app is in the background, where React Native's own `fetch` stalls. */
export const fetchInBackground: BackgroundFetch = (url, options) =>
	fetch(url, options as Parameters<typeof fetch>[1]) as unknown as Promise<Response>;
