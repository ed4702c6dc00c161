import { BaseHttpLink } from "@apollo/client/link/http";
import { AppState, Platform } from "react-native";
import { fetchInBackground } from "@/platform/backgroundFetch";
import { GRAPHQL_ENDPOINT } from "@/utils/service";
import { transportOptions, withTimeLimit } from "../links";
import { hasAppForegroundMounted } from "./appForeground";

/** Android holds back the app's usual requests once its interface has gone to the background. */
const needsOtherClient = () =>
	Platform.OS === "android" && AppState.currentState === "background" && hasAppForegroundMounted();

export const conditionalFetch = (url: string, options: RequestInit = {}): Promise<Response> =>
	needsOtherClient() ? fetchInBackground(url, options) : fetch(url, options);

/** Sends operations also while nobody looks at the app. */
export const createBackgroundTaskHttpLink = (baseUri: string) =>
	withTimeLimit(
		new BaseHttpLink({
			...transportOptions,
			uri: `${baseUri}/${GRAPHQL_ENDPOINT}`,
			fetch: (url, options) => conditionalFetch(String(url), options),
		}),
	);
