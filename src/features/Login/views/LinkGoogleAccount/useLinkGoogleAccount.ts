import { useIntl } from "react-intl";
import {
	getAppDeviceInfo,
	requestErrorsAsFormErrors,
	useWriteSessionWithTokens,
} from "@/modules/Authentication/hooks";
import { putRequest } from "@/modules/Authentication/requests";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";

interface AccountToLink {
	/** The Google account's id. */
	uid: string;
	/** From the attempt to sign in with Google. */
	authToken: string;
	login: string;
	password: string;
}

/** Links a Google account to the user's existing login, and signs in. Rejects with a `SignInError`. */
export function useLinkGoogleAccount() {
	const intl = useIntl();
	const { sessionKey } = useRiskEvaluation();
	const writeSessionWithTokens = useWriteSessionWithTokens();

	const linkGoogleAccount = async ({ uid, authToken, login, password }: AccountToLink) => {
		const deviceInfo = await getAppDeviceInfo();
		const { data, errors } = await putRequest(`/sso/google/${encodeURIComponent(uid)}`, {
			...deviceInfo,
			id: uid,
			auth_token: authToken,
			login,
			password,
			sardine_session_key: sessionKey,
		});
		if (errors) throw requestErrorsAsFormErrors(errors, intl);
		const { refresh_token, access_token } = data;
		if (!refresh_token || !access_token) return undefined;
		return writeSessionWithTokens(refresh_token, access_token);
	};
	return { linkGoogleAccount };
}
