import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { QUOTES_COUNT_QUERY } from "@/graphql/documents/counts";
import { useUserContext } from "@/providers/User";

/** Whether to offer a sample: to an admin without any quote, who comes from nowhere in particular. */
export function usePrefillAndSend(hasSource: boolean) {
	const [isPrefilling, setIsPrefilling] = useState(false);
	const isAdmin = useUserContext().user.admin;
	const { data, loading } = useQuery(QUOTES_COUNT_QUERY, { skip: hasSource || !isAdmin });
	return {
		showPrefill: data?.quotes.totalCount === 0,
		isPrefilling,
		setIsPrefilling,
		loading: loading && !data,
	};
}
