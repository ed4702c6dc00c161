import { useRef } from "react";
import { useLogin } from "@/modules/Authentication/hooks";
import type { Session } from "@/providers/Session";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

interface Attempt {
	login: string;
	password: string;
	/**
	 * Makes the account, and may sign its owner in at once. Rejects with a user error when the service has
	 * refused to make it, and with anything else when nobody knows whether it did.
	 */
	make: () => Promise<Session | undefined>;
}

const isRefusal = (error: unknown) =>
	(error as Partial<FormSubmitError> | undefined)?.errorType === FormSubmitErrorType.UserError;

/**
 * Makes an account without ever making two. The service may have made one although its answer got lost or
 * the session couldn't be written; asked again, it would only say that the address is taken. So after an
 * attempt that ended without a clear refusal, the next one first tries to sign in with what was typed.
 * There is no success without a session.
 */
export function useMakeAccount() {
	const login = useLogin();
	const mayExist = useRef(false);

	return async ({ make, ...typed }: Attempt): Promise<Session> => {
		const signIn = () => login(typed.login, typed.password);
		if (mayExist.current) {
			try {
				return withSession(await signIn());
			} catch (error) {
				if (!isRefusal(error)) throw error;
			}
		}
		mayExist.current = true;
		const session = await make().catch((error) => {
			mayExist.current = !isRefusal(error);
			throw error;
		});
		return session ?? withSession(await signIn());
	};
}

function withSession(session: Session | undefined): Session {
	if (session) return session;
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "No session was written",
	};
	throw failure;
}
