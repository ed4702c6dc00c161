import { useEffect, useState } from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";

/**
 * Returns a new key when the phone comes online, to remount pictures that were first rendered offline.
 * Otherwise they wouldn't load.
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
