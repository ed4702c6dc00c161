import { useState } from "react";
import { type AppStateStatus, useAppState } from "@/utils/appState";

/** Whether the app is in the foreground; "active" until the phone says otherwise. */
export function useAppStateChange(): { appState: AppStateStatus } {
	const [appState, setAppState] = useState<AppStateStatus>("active");
	useAppState(setAppState);
	return { appState };
}
