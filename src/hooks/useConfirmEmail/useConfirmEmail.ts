import { useCallback, useRef } from "react";
import { useRetriedQuery } from "@/graphql/recovery";
import { useVerifyConfrimationEmailTokenMutation } from "./useVerifyConfrimationEmailTokenMutation";

/** Sends the token from a confirmation e-mail, and retries until the service has answered. */
export function useConfirmEmail(): (token: string) => void {
	const { verifyConfirmationEmailToken } = useVerifyConfrimationEmailTokenMutation();
	const newest = useRef("");
	const send = useRetriedQuery(() => verifyConfirmationEmailToken(newest.current));
	return useCallback(
		(token) => {
			newest.current = token;
			void send();
		},
		[send],
	);
}
