import { fetch } from "expo/fetch";
import { reportInterruptedResponses } from "../net/interruptedResponses";
import type { BackgroundFetch } from "./types";

/** Works while an Android app is in the background, where React Native's own `fetch` stalls. */
export const fetchInBackground: BackgroundFetch = reportInterruptedResponses(
	fetch as unknown as typeof globalThis.fetch,
);
