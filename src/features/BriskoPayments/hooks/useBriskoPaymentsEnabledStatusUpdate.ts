import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { sendOnce } from "@/graphql/submit";
import { useAccountContext } from "@/providers/Account";
import type { BriskoPaymentsEnabledStatusUpdateDocument } from "./useBriskoPaymentsEnabledStatusUpdate.generated";
import { BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY } from "./useBriskoPaymentsPayoutsAndStatusQuery";

export const BRISKO_PAYMENTS_ENABLED_STATUS_UPDATE: BriskoPaymentsEnabledStatusUpdateDocument = gql`
	mutation BriskoPaymentsEnabledStatusUpdate($input: Boolean!) {
		briskoPaymentsEnabledStatusUpdate(input: $input) {
			success
			userErrors {
				message
				path
			}
		}
	}
`;

/** Switches payments on or off for the whole business. */
export function useBriskoPaymentsEnabledStatusUpdate() {
	const client = useApolloClient();
	const { refetchAccount } = useAccountContext();
	/** Resolves when the phone shows the new state. Rejects unless the service has confirmed it. */
	const handleBriskoPaymentsEnabledStatusUpdate = useCallback(
		async (isEnabled: boolean): Promise<void> => {
			const sendStatus = async () => {
				const { data } = await client.mutate({
					mutation: BRISKO_PAYMENTS_ENABLED_STATUS_UPDATE,
					variables: { input: isEnabled },
				});
				const response = data?.briskoPaymentsEnabledStatusUpdate;
				if (response?.success !== true)
					throw new Error(response?.userErrors[0]?.message ?? "Payments weren't switched");
				client.cache.updateQuery(
					{ query: BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY },
					(cachedData) => {
						if (!cachedData?.feature) return undefined;
						return { ...cachedData, feature: { ...cachedData.feature, enabled: isEnabled } };
					},
				);
				return true;
			};
			const hasNewStatus = async () => {
				const { data } = await client.query({
					query: BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY,
					fetchPolicy: "network-only",
				});
				if (!data) throw new Error("The service doesn't say what holds now");
				return data.feature?.enabled === isEnabled;
			};
			await sendOnce(sendStatus, hasNewStatus);
			void refetchAccount();
		},
		[client, refetchAccount],
	);
	return { handleBriskoPaymentsEnabledStatusUpdate };
}
