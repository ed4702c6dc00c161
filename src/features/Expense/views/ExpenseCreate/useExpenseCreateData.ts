import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { ACCOUNTING_CODES_QUERY, EXPENSE_CREATE_INITIAL_DATA } from "@/graphql/documents/newWork";
import { useAuthorize } from "@/providers/Authorization";

/** The form's options. Once loaded they stay, even if a refetch fails. */
export function useExpenseCreateData() {
	const canManageExpenses = useAuthorize().can("manageExpenses");
	const { data, loading, error, refetch } = useQuery(EXPENSE_CREATE_INITIAL_DATA, {
		variables: { canManageExpenses },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const accountingCodesQuery = useQuery(ACCOUNTING_CODES_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	const [lastData, setLastData] = useState(data);
	if (data && data !== lastData) setLastData(data);
	const options = data ?? lastData;
	const accountingCodes = accountingCodesQuery.data?.accountingCodes.nodes;
	const isLoadingOptions = loading && !options;
	const isLoadingCodes = accountingCodesQuery.loading && !accountingCodes;
	return {
		users: options?.users?.nodes,
		accountingCodes,
		loading: isLoadingOptions || isLoadingCodes,
		error: options ? undefined : error,
		refetch,
	};
}
