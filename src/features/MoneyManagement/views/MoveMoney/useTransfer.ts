import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { SortDirectionEnum, TransactionSortKey } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useAddOnce } from "../../hooks/useAddOnce";
import { MONEY_MANAGEMENT_TRANSACTIONS, type Transaction } from "../MoneyHome/transactions";
import type {
	MoneyManagementInitiateOutboundTransferMutation,
	MoneyManagementInitiateOutboundTransferMutationVariables,
} from "./useTransfer.generated";

const INITIATE_OUTBOUND_TRANSFER: TypedDocumentNode<
	MoneyManagementInitiateOutboundTransferMutation,
	MoneyManagementInitiateOutboundTransferMutationVariables
> = gql`
	mutation MoneyManagementInitiateOutboundTransfer($input: InitiateOutboundTransferInput!) {
		data: moneyManagementInitiateOutboundTransfer(input: $input) {
			outboundTransfer {
				expectedArrivalDate
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export interface Transfer {
	input: MoneyManagementInitiateOutboundTransferMutationVariables["input"];
	/** Of the bank account that gets it, as transactions name it. */
	last4: string | undefined;
}

/** Whatever became of them since, the transfers of the last minutes are among these. */
const newest = {
	first: 50,
	active: true,
	sort: [
		{
			key: TransactionSortKey.TRANSACTION_STATUS_UPDATED_AT,
			direction: SortDirectionEnum.DESCENDING,
		},
	],
};

const isTransfer = (
	{ input, last4 }: Transfer,
	{ amount, detailedTransaction: details }: Transaction,
) =>
	details?.__typename === "OutboundTransfer" &&
	Math.round(Math.abs(amount ?? 0) * 100) === Math.round(input.amount * 100) &&
	details.bankLast4 === last4 &&
	Boolean(details.isSameDay) === input.sameDayAch;

const isSameTransfer = (one: Transfer, other: Transfer) =>
	one.input.amount === other.input.amount &&
	one.input.sameDayAch === other.input.sameDayAch &&
	one.input.destinationStripePaymentMethodId === other.input.destinationStripePaymentMethodId;

/** Sends a transfer exactly once. Call `begin` when its review opens. */
export function useTransfer() {
	const client = useApolloClient();
	const [initiate] = useMutation(INITIATE_OUTBOUND_TRANSFER);
	return useAddOnce<Transfer, Transaction>({
		send: ({ input }) => apolloFormSubmitPromise(() => initiate({ variables: { input } })),
		async look() {
			const { data, error } = await client.query({
				query: MONEY_MANAGEMENT_TRANSACTIONS,
				variables: newest,
				fetchPolicy: "network-only",
				// An answer to an earlier question may be older than the transfer.
				context: { queryDeduplication: false },
			});
			if (!data) throw error ?? new Error("No transactions");
			return data.moneyManagementTransactions.nodes;
		},
		is: isTransfer,
		isSame: isSameTransfer,
		noteName: "transfer",
	});
}
