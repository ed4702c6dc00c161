import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ManageAccount } from "./ManageAccount";
import type { MoneyManagementAccountDocument } from "./ManageAccountLoader.generated";
import { messages } from "./messages";

const MONEY_MANAGEMENT_ACCOUNT: MoneyManagementAccountDocument = gql`
	query MoneyManagementAccount {
		moneyManagementAccount {
			id
			accountNumber
			routingNumber
			businessNameOnCard
		}
	}
`;

export function ManageAccountLoader() {
	const { formatMessage } = useIntl();
	const { data, loading, error, refetch } = useQuery(MONEY_MANAGEMENT_ACCOUNT);
	const account = data?.moneyManagementAccount;
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} />
			<LoadAndError loading={loading && !account} error={error} onRetry={refetch} />
			{account || !loading ? (
				<ManageAccount
					// Its switch and text begin with the account's, which may arrive only after a retry.
					key={account?.id}
					accountNumber={account?.accountNumber ?? undefined}
					routingNumber={account?.routingNumber ?? undefined}
					businessNameOnCard={account?.businessNameOnCard ?? undefined}
				/>
			) : null}
		</>
	);
}
