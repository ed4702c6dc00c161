import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import { useHomeContext } from "./HomeContext";

interface Options {
	/** Whether to refetch only after a pull. */
	onlyManual?: boolean;
	skip?: boolean;
}

/** Refetches a card's data with each refresh of Home, or only after a pull. */
export function useHomeRefetch(
	refetch: () => Promise<unknown>,
	{ onlyManual = false, skip = false }: Options = {},
): void {
	const { refreshType, registerRefetch, completeRefetch } = useHomeContext();
	const latestRefetchRef = useLatest(refetch);
	const isRefreshed = onlyManual ? refreshType === "manual" : refreshType !== undefined;
	const isRefetchDue = isRefreshed && !skip;
	useEffect(() => {
		if (!isRefetchDue) return;
		const token = registerRefetch();
		const complete = () => completeRefetch(token);
		// The card's query reports a failure.
		latestRefetchRef.current().then(complete, complete);
	}, [isRefetchDue, registerRefetch, completeRefetch]);
}
