import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { USER_PASSWORD_RESET } from "../documents";

/** Sends the user an e-mail with a link to set a new password. */
export function usePasswordReset() {
	const [sendPasswordReset, { loading }] = useMutation(USER_PASSWORD_RESET);
	const handleReset = useCallback(
		(id: string) => apolloFormSubmitPromise(() => sendPasswordReset({ variables: { id } })),
		[sendPasswordReset],
	);
	return { handleReset, loading };
}
