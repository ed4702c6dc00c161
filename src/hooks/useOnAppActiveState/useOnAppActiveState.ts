import { useAppState } from "@/utils/appState";

/** Calls back each time the user returns to the app. */
export function useOnAppActiveState(callback: () => void): void {
	useAppState((state) => {
		if (state === "active") callback();
	});
}
