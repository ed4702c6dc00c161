import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { isE2E, logFlowIf, profileFlow } from "@/utils/profiling";

export const PERFORMANCE_FLOW = "Screen performance tracking";

/** By then Home has been laid out. */
const LAYOUT_TIME_MS = 100;

/** In measuring builds: reports when Home is shown, and when all queries are loaded. */
export function useScreenPerformanceTracking(): void {
	const client = useApolloClient();
	useEffect(() => {
		if (!isE2E()) return;
		const timer = setTimeout(() => profileFlow(PERFORMANCE_FLOW, "HOME_LAYOUT"), LAYOUT_TIME_MS);
		return () => clearTimeout(timer);
	}, []);
	useEffect(() => {
		if (!isE2E()) return;
		const queries = [...client.getObservableQueries()];
		const subscriptions = queries.map((query) => query.subscribe(() => reportIfLoaded()));
		const unsubscribe = () => {
			for (const subscription of subscriptions) subscription.unsubscribe();
			subscriptions.length = 0;
		};
		function reportIfLoaded() {
			if (!subscriptions.length || queries.some((query) => query.getCurrentResult().loading))
				return;
			profileFlow(PERFORMANCE_FLOW, "GQL_REQUESTS_LOADED");
			void logFlowIf(true, PERFORMANCE_FLOW);
			unsubscribe();
		}
		reportIfLoaded();
		return unsubscribe;
	}, [client]);
}
