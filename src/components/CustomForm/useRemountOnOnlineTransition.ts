import { useEffect, useState } from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";

/**
 * Another key once the phone comes online, for pictures of the service that were first drawn without a
 * network: they load by being made anew.
 */
export function useRemountOnOnlineTransition(): "0" | "1" {
	const isOnline = useIsDeviceOnline();
	const [wasOffline] = useState(!isOnline);
	const [token, setToken] = useState<"0" | "1">("0");
	useEffect(() => {
		if (wasOffline && isOnline) setToken("1");
	}, [wasOffline, isOnline]);
	return token;
}
