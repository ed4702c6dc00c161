import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useUserContext } from "@/providers/User";

/** Whether to offer a sample: to an admin who has none of its kind, and comes from nowhere in particular. */
export function useSampleOffer<Answer>(
	count: TypedDocumentNode<Answer, Record<string, never>>,
	read: (answer: Answer) => number,
	hasSource: boolean,
) {
	const [isPrefilling, setIsPrefilling] = useState(false);
	const isAdmin = useUserContext().user.admin;
	const { data, loading, error } = useQuery(count, {
		fetchPolicy: "cache-and-network",
		skip: hasSource || !isAdmin,
	});
	// Whoever had none may have one by now; who had some needs no sample.
	const hasNone = data !== undefined && read(data) === 0;
	const isCounting = loading && (!data || hasNone);
	return {
		showPrefill: hasNone && !isCounting && !error,
		isPrefilling,
		setIsPrefilling,
		loading: isCounting,
	};
}
