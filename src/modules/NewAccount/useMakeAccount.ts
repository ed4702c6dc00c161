import { useSaveOnce } from "@/hooks/useSaveOnce";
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
 * the session couldn't be written; asked again, it would only say that the address is taken. So whoever can
 * sign in with what was typed has his account. There is no success without a session.
 */
export function useMakeAccount(): (attempt: Attempt) => Promise<Session> {
	const login = useLogin();
	const signIn = async (typed: Attempt) => withSession(await login(typed.login, typed.password));
	return useSaveOnce<Attempt, Session>({
		save: async (attempt) => (await attempt.make()) ?? signIn(attempt),
		findSaved: (attempt) =>
			signIn(attempt).catch((error) => {
				if (isRefusal(error)) return undefined;
				throw error;
			}),
		isOther: (sent, typed) => sent.login !== typed.login || sent.password !== typed.password,
	});
}

function withSession(session: Session | undefined): Session {
	if (session) return session;
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "No session was written",
	};
	throw failure;
}
