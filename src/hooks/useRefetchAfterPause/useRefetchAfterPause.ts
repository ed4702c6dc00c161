import { useNavigation } from "@react-navigation/native";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnConnection } from "@/providers/NetInfo";

/**
 * Fetches the screen in front anew when the phone was locked or had no network. Somebody may work for hours
 * with one visit open, while the office changes what he is to do there, and begin a day with yesterday's list.
 */
export function useRefetchAfterPause(refetch: () => Promise<unknown>): void {
	const navigation = useNavigation();
	const refetchInFront = () => {
		// A failure is told by the query itself.
		if (navigation.isFocused()) refetch().catch(() => undefined);
	};
	useOnAppActiveState(refetchInFront);
	useRefetchOnConnection(refetchInFront);
}
