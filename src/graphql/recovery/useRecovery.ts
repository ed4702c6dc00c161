import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import { askUntilAnswered, type Place } from "./askUntilAnswered";
import { isOutage } from "./isOutage";

/**
 * Retries while `error` is set and the screen is in front. `ask` must reject on failure. `useQuery` does this itself.
 */
export function useRecovery(error: unknown, ask: (isReturn: boolean) => Promise<unknown>): void {
	const screen = useContext(NavigationContext) as Place | undefined;
	const latest = useLatest(ask);
	const hasFailed = isOutage(error);
	useEffect(() => {
		if (!hasFailed) return;
		return askUntilAnswered((isReturn) => latest.current(isReturn), screen);
	}, [hasFailed, screen]);
}
