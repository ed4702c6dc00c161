import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";
import { ENABLE_TWO_FACTOR_AUTHENTICATION } from "../documents";

interface Options {
	onSuccess: () => void;
	onError: (message: string) => void;
}

/** Turns the second factor on, once its number has been proved. */
export function useEnableTwoFactorAuthentication({ onSuccess, onError }: Options) {
	const [enable, { data, error }] = useMutation(ENABLE_TWO_FACTOR_AUTHENTICATION);
	const latest = useLatest({ onSuccess, onError });
	const enableTwoFactorAuthentication = useCallback(async () => {
		try {
			const { data } = await enable();
			const refusal = data?.enableTwoFactorAuthentication?.userErrors[0];
			if (refusal) throw new Error(refusal.message);
		} catch (error) {
			return latest.current.onError((error as Error).message);
		}
		latest.current.onSuccess();
	}, [enable]);
	return { enableTwoFactorAuthentication, data, error };
}
