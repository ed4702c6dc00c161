import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { SET_TEMPORARY_TWO_FACTOR_PHONE } from "../documents";

/** Sets the number that the next code goes to. Rejects with the service's own message. */
export function useSetTemporaryTwoFactorPhoneMutation() {
	const [send, { data, error }] = useMutation(SET_TEMPORARY_TWO_FACTOR_PHONE, {
		context: { mayRetry: true },
	});
	const setTemporaryPhone = useCallback(
		async (phone: string) => {
			const result = await send({ variables: { phone } });
			const refusal = result.data?.setTemporaryTwoFactorPhone?.userErrors[0];
			if (refusal) throw new Error(refusal.message);
		},
		[send],
	);
	return { setTemporaryPhone, data, error };
}
