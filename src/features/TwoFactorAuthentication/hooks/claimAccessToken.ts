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

const createFailure = (
	errorType: FormSubmitErrorType,
	userErrors: ClaimFailure["userErrors"] = {},
) => ({ errorType, userErrors }) satisfies ClaimFailure;

interface Claim {
	path: string;
	params?: Record<string, string>;
	offlineError: string;
}

/** Replaces the access token with one that allows more. Rejects with a `ClaimFailure`. */
export async function claimAccessToken({ path, params, offlineError }: Claim): Promise<void> {
	const refreshToken = await getFromKeychain(REFRESH_TOKEN_KEY);
	if (!isDeviceOnline())
		throw createFailure(FormSubmitErrorType.NetworkError, { error: offlineError });
	const sendRequest = () =>
		postRequest<{ access_token?: AccessToken }>(path, { refresh_token: refreshToken, ...params });
	let response = await sendRequest();
	// Repeats the request itself if the response got lost.
	if (response.errors && outcomeOf(response.errors.cause) === "unclear") {
		await pause(requestTimings.firstRetryMs);
		response = await sendRequest();
	}
	const { data, errors } = response;
	if (errors) throw createFailure(FormSubmitErrorType.UserError, errors.errors);
	// Without a token nothing was verified, whatever the status says.
	if (!data.access_token) throw createFailure(FormSubmitErrorType.UserError);
	// If the user has signed out meanwhile, the token isn't stored: the next user must not go on with it.
	const currentRefreshToken = await getFromKeychain(REFRESH_TOKEN_KEY);
	if (currentRefreshToken !== refreshToken) throw createFailure(FormSubmitErrorType.UserError);
	try {
		await setAccessToken(data.access_token);
	} catch (error) {
		throw createFailure(FormSubmitErrorType.UserError, { error: (error as Error).message });
	}
}
