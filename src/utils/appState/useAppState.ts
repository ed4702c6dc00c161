import { useEffect, useRef } from "react";
import { AppState, type AppStateStatus } from "react-native";

export type { AppStateStatus };

/** Calls back with the app's new state ("active", "background" or "inactive") at each change. */
export function useAppState(callback: (state: AppStateStatus) => void): void {
	const latest = useRef(callback);
	useEffect(() => {
		latest.current = callback;
	});
	useEffect(() => {
		const subscription = AppState.addEventListener("change", (state) => latest.current(state));
		return () => subscription.remove();
	}, []);
}
