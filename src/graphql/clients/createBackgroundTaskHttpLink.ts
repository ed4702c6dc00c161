import { BaseHttpLink } from "@apollo/client/link/http";
import { AppState, Platform } from "react-native";
import { fetchInBackground } from "@/platform/backgroundFetch";
import { GRAPHQL_ENDPOINT } from "@/utils/service";
import { transportOptions, withTimeLimit } from "../links";
import { hasAppForegroundMounted } from "./appForeground";

/** Android delays `fetch` once the app's UI has gone to the background. */
const needsBackgroundFetch = () =>
	Platform.OS === "android" && AppState.currentState === "background" && hasAppForegroundMounted();

export const conditionalFetch = (url: string, options: RequestInit = {}): Promise<Response> =>
	needsBackgroundFetch() ? fetchInBackground(url, options) : fetch(url, options);

/** An HTTP link that also works while the app is in the background. */
export const createBackgroundTaskHttpLink = (baseUri: string) =>
	withTimeLimit(
		new BaseHttpLink({
			...transportOptions,
			uri: `${baseUri}/${GRAPHQL_ENDPOINT}`,
			fetch: (url, options) => conditionalFetch(String(url), options),
		}),
	);
