import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { settings } from "@/platform/settings";
import { getScreenLoadFlowName } from "@/utils/analytics";
import { hasStarted, logFlowIf, profileFlow, startProfilingFlow } from "@/utils/profiling";

interface ScreenLoad {
	loading: boolean;
	data?: unknown;
	error?: unknown;
	/** Also measures each later refetch. */
	trackRefetches?: boolean;
}

const options = { timeoutDuration: 10_000 };

/** Measures how long a screen takes from the tap until its data is rendered. */
export function useScreenLoadProfiling({
	loading,
	data,
	error,
	trackRefetches = false,
}: ScreenLoad): void {
	const flow = getScreenLoadFlowName(useRoute().name);
	const isCompleted = useRef(false);
	const wasLoading = useRef(false);
	const isOn = settings.FLOW_PROFILING_ENABLED === "true";

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useEffect(() => {
		if (!isOn) return;
		// The navigation may have started the flow.
		if (!hasStarted(flow)) startProfilingFlow(flow, options);
		profileFlow(flow, "LOADER_MOUNTED");
	}, []);

	useEffect(() => {
		if (!isOn) return;
		if (trackRefetches && loading && !wasLoading.current && isCompleted.current) {
			isCompleted.current = false;
			startProfilingFlow(flow, options);
			profileFlow(flow, "REFETCH_STARTED");
		}
		wasLoading.current = loading;
		if (isCompleted.current || loading || !(data || error)) return;
		isCompleted.current = true;
		if (!data) {
			profileFlow(flow, "ERROR");
			void logFlowIf(true, flow);
			return;
		}
		profileFlow(flow, "DATA_FETCHED");
		requestAnimationFrame(() => {
			profileFlow(flow, "VIEW_RENDERED");
			void logFlowIf(true, flow);
		});
	}, [isOn, flow, loading, data, error, trackRefetches]);
}
