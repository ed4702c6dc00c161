import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import { isTemporaryFailure } from "./isTemporaryFailure";
import { retryQuery, type ScreenFocus } from "./retryQuery";

/**
 * Retries while `error` is set and the screen is in front. `runQuery` must reject on failure. `useQuery` does this itself.
 */
export function useRetryOnError(
	error: unknown,
	runQuery: (isReturn: boolean) => Promise<unknown>,
): void {
	const screen = useContext(NavigationContext) as ScreenFocus | undefined;
	const latestRunQuery = useLatest(runQuery);
	const hasFailed = isTemporaryFailure(error);
	useEffect(() => {
		if (!hasFailed) return;
		return retryQuery((isReturn) => latestRunQuery.current(isReturn), screen);
	}, [hasFailed, screen]);
}
