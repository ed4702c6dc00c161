import { useCallback, useEffect, useRef } from "react";
import { useE2EProfiling } from "@/hooks/useE2EProfiling";
import { addRumTiming } from "@/utils/logging";
import { logFlowIf, profileFlow } from "@/utils/profiling";

/** Starts with the press on the tab. */
const SEARCH_FLOW = "Search workflow performance tracking";

/** Measures the first load, and the time from the tab to the result of the first search. */
export function useSearchProfiling(loading: boolean) {
	/** Only the first search is measured. */
	const firstSearchRef = useRef<"expected" | "running" | "measured">("expected");
	const isFirstLoadMeasuredRef = useRef(false);

	useE2EProfiling(
		useCallback(() => {
			if (firstSearchRef.current !== "measured") profileFlow(SEARCH_FLOW, "SEARCH_LOADED");
		}, []),
	);
	useEffect(() => {
		if (loading) return;
		if (!isFirstLoadMeasuredRef.current) {
			addRumTiming("search_initial_content_loaded");
			isFirstLoadMeasuredRef.current = true;
		}
		if (firstSearchRef.current !== "running") return;
		firstSearchRef.current = "measured";
		profileFlow(SEARCH_FLOW, "DATA_LOADED");
		void logFlowIf(true, SEARCH_FLOW);
	}, [loading]);

	return () => {
		if (firstSearchRef.current === "measured") return;
		firstSearchRef.current = "running";
		profileFlow(SEARCH_FLOW, "EXECUTE_SEARCH");
	};
}
