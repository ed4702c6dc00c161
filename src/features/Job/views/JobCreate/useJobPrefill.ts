import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { JOBS_COUNT_QUERY } from "@/graphql/documents/newWork";
import { useUserContext } from "@/providers/User";

/** Whether to offer a sample: to an admin without any job, who comes from nowhere in particular. */
export function useJobPrefill(hasSource: boolean) {
	const [isPrefilling, setIsPrefilling] = useState(false);
	const isAdmin = useUserContext().user.admin;
	const { data, loading } = useQuery(JOBS_COUNT_QUERY, { skip: hasSource || !isAdmin });
	return {
		showPrefill: data?.jobs.totalCount === 0,
		isPrefilling,
		setIsPrefilling,
		loading: loading && !data,
	};
}
