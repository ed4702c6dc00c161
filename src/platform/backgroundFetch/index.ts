import { fetch } from "expo/fetch";
import { recogniseBrokenAnswers } from "../net/brokenAnswers";
import type { BackgroundFetch } from "./types";

/** Works while an Android app is in the background, where React Native's own `fetch` stalls. */
export const fetchInBackground: BackgroundFetch = recogniseBrokenAnswers(
	fetch as unknown as typeof globalThis.fetch,
);
