import { useMemo } from "react";
import { useCardListQuery } from "../../hooks/useCardListQuery";
import { useFetchLatestMoneyManagementAccount } from "../../hooks/useFetchLatestMoneyManagementAccount";
import { useUsersEligibleForCardsQuery } from "../../hooks/useUsersEligibleForCardsQuery";
import { groupTransactionsByStatus, useMoneyManagementTransactionsQuery } from "./transactions";

/** Everything that the money home shows, requested in parallel. */
export function useMoneyHomeData() {
	const latest = useFetchLatestMoneyManagementAccount();
	const list = useMoneyManagementTransactionsQuery();
	const cards = useCardListQuery();
	const eligible = useUsersEligibleForCardsQuery();

	const { account } = latest;
	const nodes = list.data?.moneyManagementTransactions.nodes;
	const notLoaded = !account || !nodes;
	return {
		account,
		groupedData: useMemo(() => groupTransactionsByStatus(nodes), [nodes]),
		fetchMore: list.nextPage,
		fetchingMore: list.loadingNextPage,
		showCardOnWayBanner: account?.hasActivatedCard === false && account.isPayoutAccount === false,
		usersEligibleForCard: eligible.data?.moneyManagementUsersEligibleForCards.nodes,
		cardHolders: cards.data?.moneyManagementCardHolders?.nodes,
		notLoaded,
		loading:
			latest.loading ||
			list.loadingInitialContent ||
			list.loadingRefresh ||
			cards.loading ||
			eligible.loading,
		error: account ? list.error : latest.error,
		/** Refetches what stands together, and keeps the scroll position. */
		refetchInPlace: () =>
			Promise.allSettled([latest.refetch(), list.refreshInPlace(), cards.refetch()]),
		/** Never rejects: existing data stays. */
		refetch: () =>
			Promise.allSettled([latest.refetch(), list.refresh(), cards.refetch(), eligible.refetch()]),
	};
}
