import { fetchInTime, outcomeOf, restWanted } from "@/utils/network";
import { pause } from "@/utils/pause";
import { ACCESS_TOKEN_HEADER, BASE_URI, DEFAULT_HEADERS } from "@/utils/service";
import {
	type AccessToken,
	checkIfTokenIsAuth0,
	getAccessToken,
	type RefreshToken,
	renewAccessToken,
} from "../tokens";

/** Messages by field name; "system" for one that belongs to no field. The service's own map, as sent. */
export type RequestErrors = Record<string, string | string[]>;

export interface RequestFailure {
	/** 500 whenever the service hasn't said no: it can't just now, or wasn't reached. */
	status: number;
	errors: RequestErrors | undefined;
	/** For `outcomeOf`, where it matters whether the service may have done it. */
	cause?: unknown;
}

/** An outcome as a value: no HTTP status and no lost connection ever raises. */
export type RequestResult<Data> =
	{ data: Data; errors?: undefined } | { data?: undefined; errors: RequestFailure };

type Params = Record<string, unknown>;

/** What every kind of sign-in gets, beside what only some need. */
export interface TokenAnswer extends Params {
	access_token?: AccessToken;
	refresh_token?: RefreshToken;
}

const TIME_LIMIT = 60_000;
/** For how long a request goes again that the service has turned away unread. */
const PATIENCE = 10_000;

interface Request {
	path: string;
	method: "GET" | "POST" | "PUT";
	params?: Params;
	token?: string;
}

const authentication = (token: string): Record<string, string> =>
	checkIfTokenIsAuth0(token)
		? { Authorization: `Bearer ${token}` }
		: { [ACCESS_TOKEN_HEADER]: token };

const noAnswer = (cause: unknown, message: string): RequestFailure => ({
	status: 500,
	errors: { system: message },
	cause,
});

async function attempt<Data>({
	path,
	method,
	params,
	token,
}: Request): Promise<RequestResult<Data>> {
	const headers = { ...DEFAULT_HEADERS, ...(token && authentication(token)) };
	try {
		const body = method === "GET" ? undefined : JSON.stringify(params);
		const options = { method, headers, body };
		return await fetchInTime(BASE_URI + path, options, TIME_LIMIT, async (answer) => {
			const { ok, status } = answer;
			const bodyText = await answer.text();
			const cause = { statusCode: status, bodyText, response: answer };
			if (!ok && outcomeOf(cause) !== "refused")
				return { errors: noAnswer(cause, `The service answers ${status}`) };
			const data = bodyText ? JSON.parse(bodyText) : {};
			if (ok) return { data };
			const hasMessage = status === 403 && data?.message;
			const errors = hasMessage ? { system: data.message } : data?.errors;
			return { errors: { status, errors, cause } };
		});
	} catch (error) {
		const { message } = error as Error;
		const isRead = error instanceof SyntaxError;
		const cause = isRead ? new Error("Network error: that was no answer of the service") : error;
		return { errors: noAnswer(cause, message) };
	}
}

async function request<Data>(details: Request): Promise<RequestResult<Data>> {
	const begun = Date.now();
	for (;;) {
		const result = await attempt<Data>(details);
		const { cause } = result.errors ?? {};
		const rest = Math.max(1000, restWanted(cause));
		if (!cause || outcomeOf(cause) !== "unsent" || Date.now() + rest - begun > PATIENCE)
			return result;
		await pause(rest);
	}
}

export const getRequest = <Data = TokenAnswer>(path: string, token?: AccessToken) =>
	request<Data>({ path, method: "GET", token });

export const postRequest = <Data = TokenAnswer>(path: string, params?: Params) =>
	request<Data>({ path, method: "POST", params });

export const putRequest = <Data = TokenAnswer>(path: string, params?: Params) =>
	request<Data>({ path, method: "PUT", params });

/** Sends it once more when the service refuses its own token: the phone can't always tell that one has run out. */
async function authenticated<Data>(details: Request): Promise<RequestResult<Data>> {
	const token = await getAccessToken();
	const result = await request<Data>({ ...details, token });
	if (result.errors?.status !== 401 || !token || checkIfTokenIsAuth0(token)) return result;
	const renewed = await renewAccessToken(token);
	return renewed ? request<Data>({ ...details, token: renewed }) : result;
}

export const authenticatedGetRequest = <Data = TokenAnswer>(path: string) =>
	authenticated<Data>({ path, method: "GET" });

export const authenticatedPostRequest = <Data = TokenAnswer>(path: string, params?: Params) =>
	authenticated<Data>({ path, method: "POST", params });

export const authenticatedPostRequestWithToken = <Data = TokenAnswer>(
	path: string,
	params: Params,
	token: AccessToken | string,
) => request<Data>({ path, method: "POST", params, token });
