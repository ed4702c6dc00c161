import { type IntlShape, useIntl } from "react-intl";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import type { Session } from "@/providers/Session";
import { FormSubmitErrorType } from "@/tessaline";
import { messages } from "../identityLogin/messages";
import { postRequest, type RequestErrors, type RequestFailure } from "../requests";
import { getAppDeviceInfo } from "./getAppDeviceInfo";
import { useWriteSessionWithTokens } from "./useWriteSessionWithTokens";

/** The error of a refused sign-in, in the form that forms expect. */
export type SignInError =
	| { errorType: FormSubmitErrorType.NetworkError; networkErrors?: string; cause?: unknown }
	| { errorType: FormSubmitErrorType.UserError; userErrors?: RequestErrors };

export function requestErrorsAsFormErrors(
	{ status, errors }: RequestFailure,
	{ formatMessage }: IntlShape,
): SignInError {
	if (status >= 500)
		return {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: formatMessage(messages.somethingWrong),
		};
	const userErrors = status === 401 ? { system: formatMessage(messages.invalidLogin) } : errors;
	return { errorType: FormSubmitErrorType.UserError, userErrors };
}

/** Signs in with an e-mail address and a password. Rejects with a `SignInError` if the service refuses. */
export function useLogin() {
	const intl = useIntl();
	const { sessionKey } = useRiskEvaluation();
	const writeSessionWithTokens = useWriteSessionWithTokens();

	return async (login: string, password: string): Promise<Session | undefined> => {
		const { data, errors } = await postRequest("/tokens", {
			...(await getAppDeviceInfo()),
			sardine_session_key: sessionKey,
			login,
			password,
		});
		if (errors) throw requestErrorsAsFormErrors(errors, intl);
		const { refresh_token, access_token } = data;
		return refresh_token && access_token
			? writeSessionWithTokens(refresh_token, access_token)
			: undefined;
	};
}
