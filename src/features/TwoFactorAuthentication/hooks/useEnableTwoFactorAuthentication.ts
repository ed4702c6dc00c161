import { useApolloClient, useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { sendOnce } from "@/graphql/submit";
import { useLatest } from "@/utils/useLatest";
import { ENABLE_TWO_FACTOR_AUTHENTICATION, USER_PROFILE_QUERY } from "../documents";
import type { EnableTwoFactorAuthenticationMutation } from "../documents.generated";

interface Options {
	onSuccess: () => void;
	onError: (message: string) => void;
}

/** Turns two-factor authentication on, once its number is verified. */
export function useEnableTwoFactorAuthentication({ onSuccess, onError }: Options) {
	const client = useApolloClient();
	const [enable, { data, error }] = useMutation(ENABLE_TWO_FACTOR_AUTHENTICATION);
	const latestCallbacksRef = useLatest({ onSuccess, onError });
	const enableTwoFactorAuthentication = useCallback(async () => {
		/** If the response got lost, the user's profile shows whether it is on. */
		const findEnabled = async () => {
			const profile = await client.query({
				query: USER_PROFILE_QUERY,
				fetchPolicy: "network-only",
			});
			const { contactInfo, twoFactorDetails } = profile.data?.user ?? {};
			// The verified number is no longer temporary.
			const isEnabled = contactInfo?.verifiedPhone && !twoFactorDetails?.temporaryPhone;
			return isEnabled ? {} : undefined;
		};
		try {
			const result = await sendOnce<{ data?: EnableTwoFactorAuthenticationMutation }>(
				enable,
				findEnabled,
			);
			const refusal = result.data?.enableTwoFactorAuthentication?.userErrors[0];
			if (refusal) throw new Error(refusal.message);
		} catch (failure) {
			return latestCallbacksRef.current.onError((failure as Error).message);
		}
		latestCallbacksRef.current.onSuccess();
	}, [client, enable]);
	return { enableTwoFactorAuthentication, data, error };
}
