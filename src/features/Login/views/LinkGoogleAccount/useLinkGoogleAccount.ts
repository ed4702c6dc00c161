import { getAppDeviceInfo, useWriteSessionWithTokens } from "@/modules/Authentication/hooks";
import { putRequest, type RequestFailure } from "@/modules/Authentication/requests";
import type { AccessToken, RefreshToken } from "@/modules/Authentication/tokens";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import { FormSubmitErrorType } from "@/tessaline";

export type LinkError =
	| { errorType: FormSubmitErrorType.NetworkError; networkErrors: string }
	| { errorType: FormSubmitErrorType.UserError; userErrors: Record<string, string | string[]> };

/** Ties a Google identity to a login that the person already has, and signs him in. */
export function useLinkGoogleAccount() {
	const { sessionKey } = useRiskEvaluation();
	const writeSessionWithTokens = useWriteSessionWithTokens();

	const linkGoogleAccount = async (
		id: string,
		auth_token: string,
		login: string,
		password: string,
	) => {
		const { data, errors } = await putRequest<{
			access_token?: AccessToken;
			refresh_token?: RefreshToken;
		}>(`/sso/google/${encodeURIComponent(id)}`, {
			...(await getAppDeviceInfo()),
			id,
			auth_token,
			login,
			password,
			sardine_session_key: sessionKey,
		});
		if (errors) throw toFormError(errors);
		const { refresh_token, access_token } = data;
		return refresh_token && access_token
			? writeSessionWithTokens(refresh_token, access_token)
			: undefined;
	};
	return { linkGoogleAccount };
}

function toFormError({ status, errors = {} }: RequestFailure): LinkError {
	if (status >= 500) {
		return {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: "Something went wrong. Please try again later.",
		};
	}
	return {
		errorType: FormSubmitErrorType.UserError,
		userErrors:
			status === 401
				? { system: "Invalid username or password." }
				: (errors as Record<string, string | string[]>),
	};
}
