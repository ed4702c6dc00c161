import { postRequest } from "@/modules/Authentication/requests";
import {
	type AccessToken,
	getFromKeychain,
	REFRESH_TOKEN_KEY,
	setAccessToken,
} from "@/modules/Authentication/tokens";
import { FormSubmitErrorType } from "@/tessaline";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { requestTimings } from "@/utils/unconfirmedRequests";

interface ClaimFailure {
	errorType: FormSubmitErrorType;
	userErrors: Record<string, unknown>;
}

const failure = (errorType: FormSubmitErrorType, userErrors: ClaimFailure["userErrors"] = {}) =>
	({ errorType, userErrors }) satisfies ClaimFailure;

interface Claim {
	path: string;
	params?: Record<string, string>;
	offlineError: string;
}

/** Replaces the access token with one that allows more. Rejects with a `ClaimFailure`. */
export async function claimAccessToken({ path, params, offlineError }: Claim): Promise<void> {
	const refreshToken = await getFromKeychain(REFRESH_TOKEN_KEY);
	if (!isDeviceOnline()) throw failure(FormSubmitErrorType.NetworkError, { error: offlineError });
	const ask = () =>
		postRequest<{ access_token?: AccessToken }>(path, { refresh_token: refreshToken, ...params });
	let answer = await ask();
	// Repeats the request itself if the answer got lost.
	if (answer.errors && outcomeOf(answer.errors.cause) === "unclear") {
		await pause(requestTimings.firstRetryMs);
		answer = await ask();
	}
	const { data, errors } = answer;
	if (errors) throw failure(FormSubmitErrorType.UserError, errors.errors);
	// Without a token nothing was verified, whatever the status says.
	if (!data.access_token) throw failure(FormSubmitErrorType.UserError);
	// If the user has signed out meanwhile, the token isn't stored: the next user must not go on with it.
	const isStillHis = (await getFromKeychain(REFRESH_TOKEN_KEY)) === refreshToken;
	if (!isStillHis) throw failure(FormSubmitErrorType.UserError);
	try {
		await setAccessToken(data.access_token);
	} catch (error) {
		throw failure(FormSubmitErrorType.UserError, { error: (error as Error).message });
	}
}
