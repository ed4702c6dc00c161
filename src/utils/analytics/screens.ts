/*
 * Reports screen views and starts the timing of screen loads. Views are read from the navigation
 * state at each call, while load flows are found by a name built from the route.
 */
import { useCallback, useRef } from "react";
import { navigationRef } from "@/navigation/routes/navigationRef";
import { telemetry } from "@/platform/telemetry";
import { hasStarted, startProfilingFlow } from "@/utils/profiling";

const getCurrentRouteName = () =>
	navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** Logs each newly shown screen once. */
export function useFirebaseScreenViews() {
	const lastTrackedScreen = useRef<string>(undefined);
	const trackFirebaseScreenViews = useCallback(async () => {
		const name = getCurrentRouteName();
		if (name && name !== lastTrackedScreen.current) {
			const attributes = { firebase_screen: name, firebase_screen_class: name };
			telemetry.event("screen_view", attributes, "app analytics");
		}
		// Also set when there is no route, so the same screen is logged again after that. Home,
		// Home, Visit gives two events.
		lastTrackedScreen.current = name;
	}, []);
	return { trackFirebaseScreenViews };
}

export const getScreenLoadFlowName = (routeName: string): string => `SCREEN_LOAD:${routeName}`;

/** Starts timing a screen's load. The screen's loader continues the flow and reports it. */
export function markScreenNavigationStart(routeName: string): void {
	const flow = getScreenLoadFlowName(routeName);
	// A flow already started keeps its first starting time.
	if (!hasStarted(flow)) startProfilingFlow(flow, { timeoutDuration: 10_000 });
}
