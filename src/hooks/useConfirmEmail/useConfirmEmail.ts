import { useCallback, useRef } from "react";
import { useUntilAnswered } from "@/graphql/recovery";
import { useVerifyConfrimationEmailTokenMutation } from "./useVerifyConfrimationEmailTokenMutation";

/** Hands the token of a confirmation letter to the service, again and again until that has answered. */
export function useConfirmEmail(): (token: string) => void {
	const { verifyConfirmationEmailToken } = useVerifyConfrimationEmailTokenMutation();
	const newest = useRef("");
	const send = useUntilAnswered(() => verifyConfirmationEmailToken(newest.current));
	return useCallback(
		(token) => {
			newest.current = token;
			void send();
		},
		[send],
	);
}
