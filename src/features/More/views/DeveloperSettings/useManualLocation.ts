import { useCallback, useEffect, useState } from "react";
import { useLocation } from "@/hooks/useLocation";
import type { Coordinates } from "@/platform/location";

/** The phone's location, as the app determines it by itself. The location timers have their own. */
export function useManualLocation() {
	const { getCurrentLocation } = useLocation();
	const [coords, setCoords] = useState<Coordinates | null>(null);
	const [error, setError] = useState<string | null>(null);
	const refresh = useCallback(async () => {
		setError(null);
		try {
			setCoords(await getCurrentLocation());
		} catch (failure) {
			setError(failure instanceof Error ? failure.message : String(failure));
			setCoords(null);
		}
	}, [getCurrentLocation]);
	useEffect(() => {
		void refresh();
	}, [refresh]);
	return { coords, error, refresh };
}
