import { useCallback, useEffect, useState } from "react";
import { location } from "@/platform/location";

/** Whether the phone may say where it is, without asking anybody. */
export function useHasLocationPermission(): [hasPermission: boolean, lookAgain: () => void] {
	const [hasPermission, setHasPermission] = useState(false);
	const look = useCallback(() => {
		location.hasPermission().then(setHasPermission, () => undefined);
	}, []);
	useEffect(look, [look]);
	return [hasPermission, look];
}
