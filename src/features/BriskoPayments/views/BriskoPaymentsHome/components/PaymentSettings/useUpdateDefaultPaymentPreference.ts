import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { type BriskoPaymentsDefaultPaymentPreference, InvoiceOrQuote } from "@/graphql/enums";
import { sendOnce } from "@/graphql/submit";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { useUserContext } from "@/providers/User";
import { useReadSettings } from "./useReadSettings";
import type { BriskoPaymentsUpdateDefaultPaymentPreferenceDocument } from "./useUpdateDefaultPaymentPreference.generated";

export const UPDATE_DEFAULT_PAYMENT_PREFERENCE: BriskoPaymentsUpdateDefaultPaymentPreferenceDocument = gql`
	mutation BriskoPaymentsUpdateDefaultPaymentPreference(
		$objectType: InvoiceOrQuote!
		$preference: BriskoPaymentsDefaultPaymentPreference!
	) {
		briskoPaymentsUpdateDefaultPaymentPreference(
			input: { objectType: $objectType, preference: $preference }
		) {
			success
			userErrors {
				message
				path
			}
		}
	}
`;

export function useUpdateDefaultPaymentPreference() {
	const client = useApolloClient();
	const isAdmin = useUserContext().user.admin ?? false;
	const readSettings = useReadSettings();
	/** Rejects unless the service confirms the new preference. */
	const setDefault = useCallback(
		async (
			objectType: InvoiceOrQuote,
			preference: BriskoPaymentsDefaultPaymentPreference,
		): Promise<void> => {
			const send = async () => {
				const { data } = await client.mutate({
					mutation: UPDATE_DEFAULT_PAYMENT_PREFERENCE,
					variables: { objectType, preference },
				});
				const answer = data?.briskoPaymentsUpdateDefaultPaymentPreference;
				if (answer?.success !== true)
					throw new Error(answer?.userErrors[0]?.message ?? "The preference wasn't changed");
				client.cache.updateQuery(
					{ query: PAYMENT_SETTINGS_QUERY, variables: { isAdmin } },
					(known) =>
						known?.briskoPaymentsSettings && {
							...known,
							briskoPaymentsSettings: {
								...known.briskoPaymentsSettings,
								...(objectType !== InvoiceOrQuote.INVOICE && {
									quotePaymentOptionPreference: preference,
								}),
								...(objectType !== InvoiceOrQuote.QUOTE && {
									invoicePaymentOptionPreference: preference,
								}),
							},
						},
				);
				return true;
			};
			await sendOnce(send, async () => {
				const { briskoPaymentsSettings: now } = await readSettings();
				const holds = [
					objectType === InvoiceOrQuote.INVOICE || now?.quotePaymentOptionPreference === preference,
					objectType === InvoiceOrQuote.QUOTE || now?.invoicePaymentOptionPreference === preference,
				];
				return holds.every(Boolean);
			});
		},
		[client, isAdmin, readSettings],
	);
	return { setDefault };
}
