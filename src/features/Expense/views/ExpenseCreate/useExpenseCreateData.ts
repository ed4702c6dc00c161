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
	const codes = useQuery(ACCOUNTING_CODES_QUERY, { fetchPolicy: "cache-and-network" });
	const [known, setKnown] = useState(data);
	if (data && data !== known) setKnown(data);
	const shown = data ?? known;
	return {
		users: shown?.users?.nodes,
		accountingCodes: codes.data?.accountingCodes.nodes,
		loading: (loading && !shown) || (codes.loading && !codes.data),
		error: shown ? undefined : error,
		refetch,
	};
}
