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
			const isForQuotes = objectType !== InvoiceOrQuote.INVOICE;
			const isForInvoices = objectType !== InvoiceOrQuote.QUOTE;
			const sendPreference = async () => {
				const { data } = await client.mutate({
					mutation: UPDATE_DEFAULT_PAYMENT_PREFERENCE,
					variables: { objectType, preference },
				});
				const response = data?.briskoPaymentsUpdateDefaultPaymentPreference;
				if (response?.success !== true)
					throw new Error(response?.userErrors[0]?.message ?? "The preference wasn't changed");
				client.cache.updateQuery(
					{ query: PAYMENT_SETTINGS_QUERY, variables: { isAdmin } },
					(cachedData) => {
						if (!cachedData?.briskoPaymentsSettings) return undefined;
						return {
							...cachedData,
							briskoPaymentsSettings: {
								...cachedData.briskoPaymentsSettings,
								...(isForQuotes && { quotePaymentOptionPreference: preference }),
								...(isForInvoices && { invoicePaymentOptionPreference: preference }),
							},
						};
					},
				);
				return true;
			};
			const isPreferenceSaved = async () => {
				const { briskoPaymentsSettings: settings } = await readSettings();
				if (isForQuotes && settings?.quotePaymentOptionPreference !== preference) return false;
				if (isForInvoices && settings?.invoicePaymentOptionPreference !== preference) return false;
				return true;
			};
			await sendOnce(sendPreference, isPreferenceSaved);
		},
		[client, isAdmin, readSettings],
	);
	return { setDefault };
}
