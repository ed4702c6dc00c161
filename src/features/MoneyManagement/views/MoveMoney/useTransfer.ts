import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { SortDirectionEnum, TransactionSortKey } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIsMounted } from "@/hooks/useIsMounted";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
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

/** The money went out at an earlier attempt, of which nobody had heard. This time nothing was sent. */
export class EarlierTransfer extends Error {
	constructor(readonly amount: number) {
		super();
	}
}

/** Sends a transfer once, however often answers get lost; rejects as a form's save does. */
export function useTransfer() {
	const client = useApolloClient();
	const [initiate] = useMutation(INITIATE_OUTBOUND_TRANSFER);
	const look = async () => {
		const { data, error } = await client.query({
			query: MONEY_MANAGEMENT_TRANSACTIONS,
			variables: newest,
			fetchPolicy: "network-only",
			// An answer to an earlier question may be older than the transfer.
			context: { queryDeduplication: false },
		});
		if (!data) throw error ?? new Error("No transactions");
		return data.moneyManagementTransactions.nodes;
	};
	return useSaveOnce<Transfer, unknown>(
		{
			save: ({ input }) => apolloFormSubmitPromise(() => initiate({ variables: { input } })),
			listBefore: async () => (await look()).map(({ id }) => id),
			findSaved: async (transfer, _, before) =>
				(await look()).find((one) => !before.includes(one.id) && isTransfer(transfer, one)),
			tellEarlier: ({ input }) => new EarlierTransfer(input.amount),
			isWanted: useIsMounted(),
		},
		attemptsOnPhone("transfer"),
	);
}
