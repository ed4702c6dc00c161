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
	const account = useQuery(ACCOUNT_CURRENCY_CODE_QUERY, { fetchPolicy: "network-only" });
	const context = useStripeProviderContextQuery();
	const { onConnectSuccess } = useNavigateOnConnectBankAccountSuccess();
	const failed = [account, context].find(({ data, error }) => error && !data);
	const { publishableKey, stripeAccountId } = context.data?.stripeProviderContext ?? {};
	return (
		<>
			<SetUpHeader isSideStep />
			<ErrorBanner error={failed?.error} onRetry={async () => failed?.refetch()} />
			<ManualConnection
				countryCode={countryCodes().get(country ?? "") ?? "US"}
				currencyCode={account.data?.briskoPaymentsManagedAccount?.currency ?? undefined}
				processor={{
					publishableKey: publishableKey ?? "",
					stripeAccountId: stripeAccountId ?? "",
				}}
				onSubmitSuccess={(bank) => void onConnectSuccess(bank).catch(recordError)}
			/>
		</>
	);
}
