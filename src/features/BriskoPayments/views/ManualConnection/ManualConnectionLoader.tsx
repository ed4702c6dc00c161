import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { ErrorBanner } from "@/components/LoadAndError";
import { useStripeProviderContextQuery } from "@/hooks/useStripeProviderContextQuery";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { recordError } from "@/utils/logging";
import { useNavigateOnConnectBankAccountSuccess } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { SetUpHeader } from "../../navigation";
import { ManualConnection } from "./ManualConnection";
import type { AccountCurrencyCodeDocument } from "./ManualConnectionLoader.generated";

export const ACCOUNT_CURRENCY_CODE_QUERY: AccountCurrencyCodeDocument = gql`
	query AccountCurrencyCode {
		briskoPaymentsManagedAccount {
			currency
		}
	}
`;

export function ManualConnectionLoader() {
	const { country } = useAccountContext().account;
	const currencyQuery = useQuery(ACCOUNT_CURRENCY_CODE_QUERY, { fetchPolicy: "network-only" });
	const processorQuery = useStripeProviderContextQuery();
	const { onConnectSuccess } = useNavigateOnConnectBankAccountSuccess();
	const failedQuery = [currencyQuery, processorQuery].find(({ data, error }) => error && !data);
	const { publishableKey, stripeAccountId } = processorQuery.data?.stripeProviderContext ?? {};
	return (
		<>
			<SetUpHeader isSideStep />
			<ErrorBanner error={failedQuery?.error} onRetry={async () => failedQuery?.refetch()} />
			<ManualConnection
				// An account without a country, or with one that the phone doesn't know, counts as one in the United States.
				countryCode={countryCodes().get(country ?? "") ?? "US"}
				currencyCode={currencyQuery.data?.briskoPaymentsManagedAccount?.currency ?? undefined}
				processor={{
					publishableKey: publishableKey ?? "",
					stripeAccountId: stripeAccountId ?? "",
				}}
				onSubmitSuccess={(bank) => void onConnectSuccess(bank).catch(recordError)}
			/>
		</>
	);
}
