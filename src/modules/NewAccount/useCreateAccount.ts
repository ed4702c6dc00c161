import { isRefusal } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { useLogin } from "@/modules/Authentication/hooks";
import type { Session } from "@/providers/Session";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

interface NewAccount {
	login: string;
	password: string;
	/**
	 * Creates the account, and may sign its owner in at once. Rejects with a user error if the service has refused, and
	 * with any other error if the outcome is unclear.
	 */
	sendRequest: () => Promise<Session | undefined>;
}

/**
 * Creates an account, but never two. The service may have created it although the answer was lost or the session
 * couldn't be written; a second request would then fail because the address is taken. So if signing in with the entered
 * credentials works, the account exists. Success always includes a session.
 */
export function useCreateAccount(): (newAccount: NewAccount) => Promise<Session> {
	const login = useLogin();
	// On a slow line the search begins while the account is still being created, and then shares that session.
	const [signIn] = useOneAtATime(
		async (newAccount: NewAccount, sendRequest?: NewAccount["sendRequest"]): Promise<Session> => {
			const createdSession = await sendRequest?.();
			const session = createdSession ?? (await login(newAccount.login, newAccount.password));
			if (session) return session;
			const failure: FormSubmitError = {
				errorType: FormSubmitErrorType.NetworkError,
				networkErrors: "No session was written",
			};
			throw failure;
		},
	);
	return useSaveOnce<NewAccount, Session>({
		save: (newAccount) => signIn(newAccount, newAccount.sendRequest),
		async findSaved(newAccount) {
			try {
				return await signIn(newAccount);
			} catch (error) {
				if (isRefusal(error)) return undefined;
				throw error;
			}
		},
		isOtherRecord: (sent, typed) => sent.login !== typed.login || sent.password !== typed.password,
	});
}
