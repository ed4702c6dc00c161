import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { isRecord } from "@/utils/typeGuards";

function refreshOf(params: unknown): number | undefined {
	const value = isRecord(params) ? params._refresh : undefined;
	return typeof value === "number" && value !== 0 ? value : undefined;
}

/**
 * Refetches a screen each time the assistant has changed something on it. The assistant signals this by writing the
 * time into the route's parameter `_refresh`.
 */
export function useVoiceAIRefresh<Argument = undefined>(
	refetch: (argument?: Argument) => unknown,
	argument?: Argument,
): void {
	const refresh = refreshOf(useRoute().params);
	const done = useRef<number>(undefined);
	useEffect(() => {
		if (refresh === undefined || refresh === done.current) return;
		done.current = refresh;
		// The query shows its own error.
		Promise.resolve(refetch(argument)).catch(() => undefined);
	}, [refresh, refetch, argument]);
}
