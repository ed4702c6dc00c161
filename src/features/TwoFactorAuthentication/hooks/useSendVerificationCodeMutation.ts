import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { SEND_VERIFICATION_CODE_MUTATION } from "../documents";

/** Texts a code to the user's phone. The result is in `data` and `error`. */
export function useSendVerificationCodeMutation() {
	const [send, { data, error, loading }] = useMutation(SEND_VERIFICATION_CODE_MUTATION);
	const sendVerificationCode = useCallback(() => {
		send().catch(() => undefined);
	}, [send]);
	return { sendVerificationCode, data, error, loading };
}
