import { useState } from "react";
import { type AppStateStatus, useAppState } from "@/utils/appState";

/** Whether the person is looking at the app; "active" until the phone says otherwise. */
export function useAppStateChange(): { appState: AppStateStatus } {
	const [appState, setAppState] = useState<AppStateStatus>("active");
	useAppState(setAppState);
	return { appState };
}
