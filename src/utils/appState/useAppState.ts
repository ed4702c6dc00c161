import { useEffect } from "react";
import { AppState, type AppStateStatus } from "react-native";
import { useLatest } from "@/utils/useLatest";

export type { AppStateStatus };

/** Calls back with the app's new state ("active", "background" or "inactive") at each change. */
export function useAppState(callback: (state: AppStateStatus) => void): void {
	const latest = useLatest(callback);
	useEffect(() => {
		const subscription = AppState.addEventListener("change", (state) => latest.current(state));
		return () => subscription.remove();
	}, []);
}
