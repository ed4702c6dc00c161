import { settings } from "@/platform/settings";

/** Every address and fixed header of the Brisko service; nothing else puts its addresses together. */
export const BASE_URI = `${settings.HTTP_ENDPOINT}/api`;
export const GRAPHQL_ENDPOINT = "graphql";
export const BASE_WEBSOCKET_URI = settings.WS_ENDPOINT;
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

/** The GraphQL schema that this app is written against. */
export const GRAPHQL_API_VERSION = "2026-02-17";
export const GRAPHQL_DEFAULT_HEADERS: Record<string, string> = {
	...DEFAULT_HEADERS,
	"X-BRISKO-GRAPHQL-VERSION": GRAPHQL_API_VERSION,
};

/** The service no longer knows a field that this app asks for. */
export const GRAPHQL_UNDEFINED_FIELD_ERROR = "undefinedField";

/** There is no token to send, and none can be had just now. */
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
