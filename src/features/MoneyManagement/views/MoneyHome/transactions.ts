import { gql } from "@apollo/client";
import { SortDirectionEnum, TransactionSortKey } from "@/graphql/enums";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import type {
	MoneyManagementTransactionsDocument,
	MoneyManagementTransactionsQuery,
	MoneyManagementTransactionsQueryVariables,
} from "./transactions.generated";

export type Transaction =
	MoneyManagementTransactionsQuery["moneyManagementTransactions"]["nodes"][number];

export const MONEY_MANAGEMENT_TRANSACTIONS: MoneyManagementTransactionsDocument = gql`
	query MoneyManagementTransactions(
		$cursor: String
		$first: Int
		$sort: [TransactionSortInput!]
		$active: Boolean = false
	) {
		moneyManagementTransactions(
			first: $first
			after: $cursor
			filter: { active: $active }
			sort: $sort
		) {
			pageInfo {
				hasNextPage
				hasPreviousPage
				endCursor
				startCursor
			}
			totalCount
			nodes {
				...MoneyTransactionsList
			}
		}
	}
	fragment MoneyTransactionsList on MoneyManagementTransaction {
		id
		amount
		statusUpdatedAt
		status
		detailedTransactionType
		detailedTransaction {
			__typename
			...ReceivedCredit
			...OutboundTransfer
			...IssuingAuthorization
			...ReceivedDebit
			...DebitReversal
			...OutboundPayment
		}
	}
	fragment ReceivedCredit on DetailedTransaction {
		... on ReceivedCredit {
			id
			contactName
			network
			sourceType
		}
	}
	fragment OutboundTransfer on DetailedTransaction {
		... on OutboundTransfer {
			id
			bankName
			bankLast4
			isSameDay
		}
	}
	fragment IssuingAuthorization on DetailedTransaction {
		... on IssuingAuthorization {
			id
			merchantName
			card {
				id
				last4
			}
		}
	}
	fragment ReceivedDebit on DetailedTransaction {
		... on ReceivedDebit {
			id
			card {
				id
				last4
			}
			issuingAuthorization {
				id
				merchantName
				isCashWithdrawal
			}
		}
	}
	fragment DebitReversal on DetailedTransaction {
		... on DebitReversal {
			id
			receivedDebit {
				id
				card {
					id
					last4
				}
				issuingAuthorization {
					id
					merchantName
				}
			}
		}
	}
	fragment OutboundPayment on DetailedTransaction {
		... on OutboundPayment {
			id
			fee {
				id
				type
			}
			amount
		}
	}
`;

/** Pending transactions first, then completed ones; the newest first in each. */
const NEWEST_TRANSACTIONS_VARIABLES: MoneyManagementTransactionsQueryVariables = {
	first: 25,
	active: true,
	sort: [
		{ key: TransactionSortKey.TRANSACTION_STATUS, direction: SortDirectionEnum.ASCENDING },
		{
			key: TransactionSortKey.TRANSACTION_STATUS_UPDATED_AT,
			direction: SortDirectionEnum.DESCENDING,
		},
	],
};

export const useMoneyManagementTransactionsQuery = () =>
	useCollectionQuery({
		query: MONEY_MANAGEMENT_TRANSACTIONS,
		queryOptions: {
			variables: NEWEST_TRANSACTIONS_VARIABLES,
			fetchPolicy: "cache-and-network",
			nextFetchPolicy: "cache-first",
		},
		getCollectionByPath: (result) => result.moneyManagementTransactions,
	});

export type GroupedTransactions = Partial<Record<string, Transaction[]>>;

/** Groups them by status; undefined if there are none. */
export function groupTransactionsByStatus(
	transactions: readonly Transaction[] | undefined,
): GroupedTransactions | undefined {
	if (!transactions?.length) return undefined;
	const groups: GroupedTransactions = {};
	for (const transaction of transactions) {
		groups[transaction.status] ??= [];
		groups[transaction.status]?.push(transaction);
	}
	return groups;
}
