import { useCallback, useRef } from "react";
import { useRetriedQuery } from "@/graphql/recovery";
import { useVerifyConfrimationEmailTokenMutation } from "./useVerifyConfrimationEmailTokenMutation";

/** Sends the token from a confirmation e-mail, and retries until the service has answered. */
export function useConfirmEmail(): (token: string) => void {
	const { verifyConfirmationEmailToken } = useVerifyConfrimationEmailTokenMutation();
	const latestToken = useRef("");
	const send = useRetriedQuery(() => verifyConfirmationEmailToken(latestToken.current));
	return useCallback(
		(token) => {
			latestToken.current = token;
			void send();
		},
		[send],
	);
}
