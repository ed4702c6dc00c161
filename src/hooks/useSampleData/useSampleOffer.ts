import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useUserContext } from "@/providers/User";

/**
 * Whether to offer a sample: only to admins without a record of this type, and not if the form was opened from another
 * record or a template.
 */
export function useSampleOffer<Result>(
	countQuery: TypedDocumentNode<Result, Record<string, never>>,
	readCount: (result: Result) => number,
	hasSource: boolean,
) {
	const [isPrefilling, setIsPrefilling] = useState(false);
	const { user } = useUserContext();
	const { data, loading, error } = useQuery(countQuery, {
		fetchPolicy: "cache-and-network",
		skip: hasSource || !user.admin,
	});
	// Zero may be outdated, so the new count is awaited. Any other number already rules out a sample.
	const hasNoRecord = data !== undefined && readCount(data) === 0;
	const isCounting = loading && (!data || hasNoRecord);
	return {
		showPrefill: hasNoRecord && !isCounting && !error,
		isPrefilling,
		setIsPrefilling,
		loading: isCounting,
	};
}
