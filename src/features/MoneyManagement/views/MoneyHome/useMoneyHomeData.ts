import { useMemo } from "react";
import { useCardListQuery } from "../../hooks/useCardListQuery";
import { useFetchLatestMoneyManagementAccount } from "../../hooks/useFetchLatestMoneyManagementAccount";
import { useUsersEligibleForCardsQuery } from "../../hooks/useUsersEligibleForCardsQuery";
import { groupTransactionsByStatus, useMoneyManagementTransactionsQuery } from "./transactions";

/** Everything that the money home shows, requested in parallel. */
export function useMoneyHomeData() {
	const accountQuery = useFetchLatestMoneyManagementAccount();
	const transactionsQuery = useMoneyManagementTransactionsQuery();
	const cardHoldersQuery = useCardListQuery();
	const eligibleUsersQuery = useUsersEligibleForCardsQuery();

	const { account } = accountQuery;
	const transactions = transactionsQuery.data?.moneyManagementTransactions.nodes;
	const groupedData = useMemo(() => groupTransactionsByStatus(transactions), [transactions]);
	const notLoaded = !account || !transactions;
	return {
		account,
		groupedData,
		fetchMore: transactionsQuery.nextPage,
		fetchingMore: transactionsQuery.loadingNextPage,
		showCardOnWayBanner: account?.hasActivatedCard === false && account.isPayoutAccount === false,
		usersEligibleForCard: eligibleUsersQuery.data?.moneyManagementUsersEligibleForCards.nodes,
		cardHolders: cardHoldersQuery.data?.moneyManagementCardHolders?.nodes,
		notLoaded,
		loading:
			accountQuery.loading ||
			transactionsQuery.loadingInitialContent ||
			transactionsQuery.loadingRefresh ||
			cardHoldersQuery.loading ||
			eligibleUsersQuery.loading,
		error: account ? transactionsQuery.error : accountQuery.error,
		/** Refetches what stands together, and keeps the scroll position. */
		refetchInPlace: () =>
			Promise.allSettled([
				accountQuery.refetch(),
				transactionsQuery.refreshInPlace(),
				cardHoldersQuery.refetch(),
			]),
		/** Never rejects: existing data stays. */
		refetch: () =>
			Promise.allSettled([
				accountQuery.refetch(),
				transactionsQuery.refresh(),
				cardHoldersQuery.refetch(),
				eligibleUsersQuery.refetch(),
			]),
	};
}
