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

const query = BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY;

/** Switches payments on or off for the whole business. */
export function useBriskoPaymentsEnabledStatusUpdate() {
	const client = useApolloClient();
	const { refetchAccount } = useAccountContext();
	/** Resolves when the phone shows the new state. Rejects unless the service has confirmed it. */
	const handleBriskoPaymentsEnabledStatusUpdate = useCallback(
		async (input: boolean): Promise<void> => {
			const send = async () => {
				const { data } = await client.mutate({
					mutation: BRISKO_PAYMENTS_ENABLED_STATUS_UPDATE,
					variables: { input },
				});
				const answer = data?.briskoPaymentsEnabledStatusUpdate;
				if (answer?.success !== true)
					throw new Error(answer?.userErrors[0]?.message ?? "Payments weren't switched");
				client.cache.updateQuery(
					{ query },
					(known) => known?.feature && { ...known, feature: { ...known.feature, enabled: input } },
				);
				return true;
			};
			await sendOnce(send, async () => {
				const now = await client.query({
					query,
					fetchPolicy: "network-only",
				});
				if (!now.data) throw new Error("The service doesn't say what holds now");
				return now.data.feature?.enabled === input;
			});
			void refetchAccount();
		},
		[client, refetchAccount],
	);
	return { handleBriskoPaymentsEnabledStatusUpdate };
}
