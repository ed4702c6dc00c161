import { useCallback, useEffect, useState } from "react";
import { useLocation } from "@/hooks/useLocation";
import type { Coordinates } from "@/platform/location";

/** The phone's current location. */
export function useManualLocation() {
	const { getCurrentLocation } = useLocation();
	const [coords, setCoords] = useState<Coordinates | null>(null);
	const [error, setError] = useState<string | null>(null);
	const refresh = useCallback(async () => {
		setError(null);
		try {
			setCoords(await getCurrentLocation());
		} catch (reason) {
			setError(reason instanceof Error ? reason.message : String(reason));
			setCoords(null);
		}
	}, [getCurrentLocation]);
	useEffect(() => void refresh(), [refresh]);
	return { coords, error, refresh };
}
