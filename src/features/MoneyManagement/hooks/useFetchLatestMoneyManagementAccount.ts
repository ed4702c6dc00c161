import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useMutation } from "@apollo/client/react";
import { useCallback, useEffect, useState } from "react";
import { useRetryOnError } from "@/graphql/recovery";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { FormSubmitError } from "@/tessaline";
import { useMoneyManagementContext } from "../context";
import type {
	LatestMoneyAccountFragment,
	MoneyManagementFetchLatestAccountDocument,
} from "./useFetchLatestMoneyManagementAccount.generated";

export type MoneyAccount = LatestMoneyAccountFragment;

const LATEST_MONEY_ACCOUNT: TypedDocumentNode<LatestMoneyAccountFragment> = gql`
	fragment LatestMoneyAccount on MoneyManagementAccount {
		id
		availableBalance
		balanceOutboundPending
		dailySameDayAchLimitAvailable
		dailyStandardAchLimitAvailable
		sameDayTransferFee
		sameDayTransferCutoffDate
		hasActivatedCard
		isPayoutAccount
	}
`;

const MONEY_MANAGEMENT_FETCH_LATEST_ACCOUNT: MoneyManagementFetchLatestAccountDocument = gql`
	mutation moneyManagementFetchLatestAccount {
		data: moneyManagementFetchLatestAccount {
			account {
				...LatestMoneyAccount
			}
			userErrors {
				message
				path
			}
		}
	}
	${LATEST_MONEY_ACCOUNT}
`;

/** The money account, freshly read from the bank. All screens share the cached one, and thus the same balance. */
export function useFetchLatestMoneyManagementAccount() {
	const { accountId } = useMoneyManagementContext();
	const cachedAccount = useFragment({
		fragment: LATEST_MONEY_ACCOUNT,
		fragmentName: "LatestMoneyAccount",
		from: accountId ? { __typename: "MoneyManagementAccount", id: accountId } : null,
	});
	// This mutation only reads, so it may be retried.
	const [fetchLatest] = useMutation(MONEY_MANAGEMENT_FETCH_LATEST_ACCOUNT, {
		context: { mayRetry: true },
	});
	const [loading, setLoading] = useState(true);
	const [error, setError] = useState<FormSubmitError>();
	const fetchAccount = useCallback(
		async (isLoadingVisible: boolean) => {
			setLoading(isLoadingVisible);
			try {
				await apolloFormSubmitPromise(fetchLatest);
				setError(undefined);
			} catch (failure) {
				setError(failure as FormSubmitError);
				throw failure;
			} finally {
				setLoading(false);
			}
		},
		[fetchLatest],
	);
	// Only a retry for a user who has just returned to the screen shows that it is loading.
	useRetryOnError(error, (isReturn) => fetchAccount(isReturn));
	/** Never rejects: the screen keeps its data or shows `error`. */
	const refetch = useCallback(() => fetchAccount(true).catch(() => undefined), [fetchAccount]);
	useEffect(() => {
		void refetch();
	}, [refetch]);
	return {
		account: cachedAccount.complete ? (cachedAccount.data as MoneyAccount) : undefined,
		loading,
		error,
		refetch,
	};
}
