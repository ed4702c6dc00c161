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
	const { data, loading } = useQuery(count, { skip: hasSource || !isAdmin });
	return {
		showPrefill: data !== undefined && read(data) === 0,
		isPrefilling,
		setIsPrefilling,
		loading: loading && !data,
	};
}
