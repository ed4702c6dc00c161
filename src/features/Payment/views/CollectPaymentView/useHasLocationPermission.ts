import { useCallback, useEffect, useState } from "react";
import { location } from "@/platform/location";

/** Whether the app has the location permission. Doesn't ask for it. */
export function useHasLocationPermission(): [hasPermission: boolean, lookAgain: () => void] {
	const [hasPermission, setHasPermission] = useState(false);
	const look = useCallback(() => {
		location.hasPermission().then(setHasPermission, () => undefined);
	}, []);
	useEffect(look, [look]);
	return [hasPermission, look];
}
