import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { USER_PASSWORD_RESET } from "../documents";

export function usePasswordReset() {
	const [send, { loading }] = useMutation(USER_PASSWORD_RESET);
	const handleReset = useCallback(
		(id: string) => apolloFormSubmitPromise(() => send({ variables: { id } })),
		[send],
	);
	return { handleReset, loading };
}
