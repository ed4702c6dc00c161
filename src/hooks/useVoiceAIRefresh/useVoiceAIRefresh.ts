import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { isRecord } from "@/utils/typeGuards";

function readRefreshTime(params: unknown): number | undefined {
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
	const refreshTime = readRefreshTime(useRoute().params);
	const handledRefreshTime = useRef<number>(undefined);
	useEffect(() => {
		if (refreshTime === undefined || refreshTime === handledRefreshTime.current) return;
		handledRefreshTime.current = refreshTime;
		// The query shows its own error.
		Promise.resolve(refetch(argument)).catch(() => undefined);
	}, [refreshTime, refetch, argument]);
}
