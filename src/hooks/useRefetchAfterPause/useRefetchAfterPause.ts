import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { onChangeExpired } from "@/graphql/submit";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * Fetches the screen in front anew when the phone was locked or had no network, or a save may have arrived without
 * an answer. Somebody may work for hours with one visit open, while the office changes what he is to do there, and
 * begin a day with yesterday's list.
 */
export function useRefetchAfterPause(refetch: () => Promise<unknown>): void {
	const navigation = useNavigation();
	const refetchInFront = () => {
		// Without a line it fails at once, and takes with it what a tap in the same moment has changed on the screen.
		if (!isDeviceOnline() || !navigation.isFocused()) return;
		// A failure is told by the query itself.
		refetch().catch(() => undefined);
	};
	useOnAppActiveState(refetchInFront);
	useRefetchOnConnection(refetchInFront);
	const latest = useLatest(refetchInFront);
	useEffect(() => onChangeExpired(() => latest.current()), []);
}
