import { fetchInTime } from "@/utils/network";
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
	/** 500 also when no usable answer came. */
	status: number;
	errors: RequestErrors | undefined;
}

/** An outcome as a value: no HTTP status and no lost connection ever raises. */
export type RequestResult<Data> =
	{ data: Data; errors?: undefined } | { data?: undefined; errors: RequestFailure };

/** For whoever has to know whether the service has had its last word: empty when no usable answer came. */
export const answerOf = ({ status, errors }: RequestFailure): string =>
	status === 500 && errors && "system" in errors ? "" : `status code ${status}`;

type Params = Record<string, unknown>;

/** What every kind of sign-in gets, beside what only some need. */
export interface TokenAnswer extends Params {
	access_token?: AccessToken;
	refresh_token?: RefreshToken;
}

const TIME_LIMIT = 60_000;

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

async function request<Data>({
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
			const text = await answer.text();
			const data = text ? JSON.parse(text) : {};
			if (answer.ok) return { data };
			const hasMessage = answer.status === 403 && data?.message;
			const errors = hasMessage ? { system: data.message } : data?.errors;
			return { errors: { status: answer.status, errors } };
		});
	} catch (error) {
		return { errors: { status: 500, errors: { system: (error as Error).message } } };
	}
}

export const getRequest = <Data = TokenAnswer>(path: string) =>
	request<Data>({ path, method: "GET" });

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
