import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { onChangeExpired } from "@/graphql/submit";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * Refetches the focused screen after the phone was locked or offline, and after a save without an answer. A worker may
 * have one visit open for hours while the office changes it.
 */
export function useRefetchAfterPause(refetch: () => Promise<unknown>): void {
	const navigation = useNavigation();
	const refetchIfFocused = () => {
		// An offline refetch fails at once and would revert an optimistic update made in the same moment.
		if (!isDeviceOnline() || !navigation.isFocused()) return;
		// The query shows its own error.
		refetch().catch(() => undefined);
	};
	useOnAppActiveState(refetchIfFocused);
	useRefetchOnConnection(refetchIfFocused);
	const refetchRef = useLatest(refetchIfFocused);
	useEffect(() => onChangeExpired(() => refetchRef.current()), []);
}
