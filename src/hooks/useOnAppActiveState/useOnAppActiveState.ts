import { useAppState } from "@/utils/appState";

/** Calls back each time that somebody comes back to the app. */
export function useOnAppActiveState(callback: () => void): void {
	useAppState((state) => {
		if (state === "active") callback();
	});
}
