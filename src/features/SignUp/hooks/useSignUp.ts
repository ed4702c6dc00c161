import {
	getAppDeviceInfo,
	type SignInError,
	useWriteSessionWithTokens,
} from "@/modules/Authentication/hooks";
import { postRequest, type RequestFailure } from "@/modules/Authentication/requests";
import { useCreateAccount } from "@/modules/NewAccount";
import { device } from "@/platform/device";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import { FormSubmitErrorType } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { measureSignUp, originOfInstall } from "../utils/installAttribution";

export interface SignUpValues {
	yourName?: string;
	companyName?: string;
	email: string;
	password: string;
	/** What brought the user here, if a screen knows it. */
	attribution?: { name: string; value: string };
}

/** Creates an account with its owner, and signs in. */
export function useSignUp() {
	const { sessionKey } = useRiskEvaluation();
	const writeSessionWithTokens = useWriteSessionWithTokens();
	const createAccountOnce = useCreateAccount();

	const createAccount = async ({
		yourName,
		companyName,
		email,
		password,
		attribution,
	}: SignUpValues) => {
		const { data, errors } = await postRequest("/signup", {
			...(await getAppDeviceInfo()),
			sardine_session_key: sessionKey,
			account_name: companyName,
			user_name: yourName,
			password,
			email,
			timezone: device.timeZone(),
			...(await originOfInstall()),
			"ext-attribution_name": attribution?.name,
			"ext-attribution_value": attribution?.value,
		});
		if (errors) throw toFormError(errors);
		measureSignUp(email).catch(recordError);
		const { refresh_token, access_token } = data;
		return refresh_token && access_token
			? writeSessionWithTokens(refresh_token, access_token)
			: undefined;
	};

	const signUp = (values: SignUpValues) =>
		createAccountOnce({
			login: values.email,
			password: values.password,
			sendRequest: () => createAccount(values),
		});

	return { signUp, resendInvite };
}

function toFormError(failure: RequestFailure): SignInError {
	const { status, errors = {} } = failure;
	if (status !== 500) {
		// Only the names of the refused fields, never their values.
		recordError(new Error(`Sign-up refused: ${Object.keys(errors).join(", ")}`), {
			http_status_code: status,
		});
	}
	return status === 422 && ("email" in errors || "password" in errors)
		? { errorType: FormSubmitErrorType.UserError, userErrors: errors }
		: {
				errorType: FormSubmitErrorType.NetworkError,
				networkErrors: "",
				cause: failure.cause,
			};
}

/** Sends a pending invitation again. */
async function resendInvite(email: string): Promise<void> {
	const { errors } = await postRequest("/pending_email_invitation", { email });
	if (!errors) return;
	throw new Error(
		errors.status === 400
			? "There is no pending invitation for this address"
			: `Something went wrong: ${JSON.stringify(errors)}`,
	);
}
