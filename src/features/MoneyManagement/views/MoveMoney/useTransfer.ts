import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useCallback, useRef } from "react";
import { SortDirectionEnum, TransactionSortKey } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSendOnce } from "../../hooks/useSendOnce";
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

const is =
	({ input, last4 }: Transfer) =>
	({ amount, detailedTransaction: details }: Transaction) =>
		details?.__typename === "OutboundTransfer" &&
		Math.round(Math.abs(amount ?? 0) * 100) === Math.round(input.amount * 100) &&
		details.bankLast4 === last4 &&
		Boolean(details.isSameDay) === input.sameDayAch;

const isSameTransfer = (one: Transfer, other: Transfer) =>
	one.input.amount === other.input.amount &&
	one.input.sameDayAch === other.input.sameDayAch &&
	one.input.destinationStripePaymentMethodId === other.input.destinationStripePaymentMethodId;

/**
 * Sends a transfer exactly once. Whether one went through whose answer got lost the newest transactions
 * tell: it is among them, and wasn't when its review opened. Call `begin` then.
 */
export function useTransfer() {
	const client = useApolloClient();
	const [initiate] = useMutation(INITIATE_OUTBOUND_TRANSFER);
	/** Begun at the first review; "Try Again" opens one again, and an attempt may have arrived since. */
	const before = useRef<Promise<Set<string>>>(undefined);

	const look = useCallback(async () => {
		const { data, error } = await client.query({
			query: MONEY_MANAGEMENT_TRANSACTIONS,
			variables: newest,
			fetchPolicy: "network-only",
			// An answer to an earlier question may be older than the transfer.
			context: { queryDeduplication: false },
		});
		if (!data) throw error ?? new Error("No transactions");
		return data.moneyManagementTransactions.nodes;
	}, [client]);
	/** From then on a new list could hold the very transfer that is looked for. */
	const hasSent = useRef(false);
	const begin = useCallback(() => {
		if (hasSent.current) return;
		before.current ??= look().then((nodes) => new Set(nodes.map(({ id }) => id)));
		before.current.catch(() => {
			before.current = undefined;
		});
	}, [look]);

	const sendOnce = useSendOnce<Transfer>({
		async send({ input }) {
			await before.current?.catch(() => undefined);
			hasSent.current = true;
			return apolloFormSubmitPromise(() => initiate({ variables: { input } }));
		},
		async wentThrough(transfer) {
			const known = await before.current;
			const found = (await look()).filter(is(transfer));
			if (known) return found.some(({ id }) => !known.has(id));
			// Nobody knows which of these were there before.
			if (found.length) throw new Error("It can't be told apart from an earlier transfer");
			return false;
		},
		isSame: isSameTransfer,
	});
	return { begin, sendOnce };
}
