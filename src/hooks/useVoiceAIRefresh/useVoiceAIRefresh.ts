import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { isRecord } from "@/utils/typeGuards";

function refreshOf(params: unknown): number | undefined {
	const value = isRecord(params) ? params._refresh : undefined;
	return typeof value === "number" && value !== 0 ? value : undefined;
}

/**
 * Fetches a screen anew each time that the assistant has changed something on it: it writes the time
 * into the parameter `_refresh` of the open route.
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
		// A failure is told by the query itself.
		Promise.resolve(refetch(argument)).catch(() => undefined);
	}, [refresh, refetch, argument]);
}
