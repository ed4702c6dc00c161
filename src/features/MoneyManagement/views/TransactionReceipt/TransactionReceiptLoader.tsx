import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { TransactionReceipt } from "./TransactionReceipt";
import type { TransactionDocument } from "./TransactionReceiptLoader.generated";

const TRANSACTION_QUERY: TransactionDocument = gql`
	query Transaction($id: EncodedId!) {
		moneyManagementTransaction(id: $id) {
			id
			hostedRegulatoryReceiptUrl
		}
	}
`;

/** Shows the bank's own page for a transaction. */
export function TransactionReceiptLoader() {
	const { transactionId } = useParams("MoneyManagementTransactionReceipt");
	const { data, loading, refetch } = useQuery(TRANSACTION_QUERY, {
		variables: { id: transactionId },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	return (
		<>
			<NavigationHeader />
			<TransactionReceipt
				stripeReceipt={data?.moneyManagementTransaction?.hostedRegulatoryReceiptUrl ?? undefined}
				loading={loading}
				refetch={refetch}
			/>
		</>
	);
}
