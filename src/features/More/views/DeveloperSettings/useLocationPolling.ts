import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

const POLLING_INTERVAL_MS = 10_000;

/** Refreshes both locations regularly while the screen is focused. A refresh that takes longer isn't started again. */
export function useLocationPolling(
	refreshManualLocation: () => Promise<void>,
	refreshServiceLocation: () => Promise<void>,
): void {
	const isRefreshingRef = useRef(false);
	useFocusEffect(
		useCallback(() => {
			const timer = setInterval(async () => {
				if (isRefreshingRef.current) return;
				isRefreshingRef.current = true;
				await Promise.allSettled([refreshManualLocation(), refreshServiceLocation()]);
				isRefreshingRef.current = false;
			}, POLLING_INTERVAL_MS);
			return () => clearInterval(timer);
		}, [refreshManualLocation, refreshServiceLocation]),
	);
}
