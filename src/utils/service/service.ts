import { settings } from "@/platform/settings";

/** All addresses and fixed headers of the Brisko service. Other code must not build its own. */
export const BASE_URI = `${settings.HTTP_ENDPOINT}/api`;
export const GRAPHQL_ENDPOINT = "graphql";
export const BASE_WEBSOCKET_URI = settings.WS_ENDPOINT;
/** The path of the subscription socket, with the first part of its query. */
export const WEBSOCKET_ENDPOINT = "cable?location=j";

export const ACCEPT_HEADER_VALUE = "application/json";
export const API_VERSION_HEADER = "x-api-version";
export const API_VERSION = "7.9.0";
export const ACCESS_TOKEN_HEADER = "x-api-access-token";

export const DEFAULT_HEADERS: Record<string, string> = {
	Accept: ACCEPT_HEADER_VALUE,
	[API_VERSION_HEADER]: API_VERSION,
	"Content-Type": "application/json",
};

/** The version of the GraphQL schema that this app is written for. */
export const GRAPHQL_API_VERSION = "2026-02-17";
export const GRAPHQL_DEFAULT_HEADERS: Record<string, string> = {
	...DEFAULT_HEADERS,
	"X-BRISKO-GRAPHQL-VERSION": GRAPHQL_API_VERSION,
};

/** Error code for a field that the service no longer has. */
export const GRAPHQL_UNDEFINED_FIELD_ERROR = "undefinedField";

/** Thrown when there is no access token and none can be fetched now. */
export class NoAccessToken extends Error {
	constructor() {
		super("No access token");
	}
}

export function addAccessTokenToHeaders(
	accessToken: string | undefined,
	headers?: Record<string, string>,
): { headers: Record<string, string> } {
	if (!accessToken) throw new NoAccessToken();
	return { headers: { ...headers, [ACCESS_TOKEN_HEADER]: accessToken } };
}
