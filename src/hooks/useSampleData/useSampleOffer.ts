import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useUserContext } from "@/providers/User";

/**
 * Whether to offer a sample: only to admins without a record of this type, and not if the form was opened from another
 * record or a template.
 */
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
	// Zero may be outdated, so the new count is awaited. Any other number already rules out a sample.
	const hasNone = data !== undefined && read(data) === 0;
	const isCounting = loading && (!data || hasNone);
	return {
		showPrefill: hasNone && !isCounting && !error,
		isPrefilling,
		setIsPrefilling,
		loading: isCounting,
	};
}
