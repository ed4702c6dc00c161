import { useCallback, useEffect, useRef } from "react";
import { useE2EProfiling } from "@/hooks/useE2EProfiling";
import { addRumTiming } from "@/utils/logging";
import { logFlowIf, profileFlow } from "@/utils/profiling";

/** Starts with the press on the tab. */
const FLOW = "Search workflow performance tracking";

/** Measures the first load, and the time from the tab to the answer of the first search. */
export function useSearchProfiling(loading: boolean) {
	const isFirstSearch = useRef(true);
	const hasSearched = useRef(false);
	const isTimed = useRef(false);

	useE2EProfiling(
		useCallback(() => {
			if (isFirstSearch.current) profileFlow(FLOW, "SEARCH_LOADED");
		}, []),
	);
	useEffect(() => {
		if (loading) return;
		if (!isTimed.current) {
			addRumTiming("search_initial_content_loaded");
			isTimed.current = true;
		}
		if (!isFirstSearch.current || !hasSearched.current) return;
		isFirstSearch.current = false;
		profileFlow(FLOW, "DATA_LOADED");
		void logFlowIf(true, FLOW);
	}, [loading]);

	return () => {
		if (!isFirstSearch.current) return;
		hasSearched.current = true;
		profileFlow(FLOW, "EXECUTE_SEARCH");
	};
}
