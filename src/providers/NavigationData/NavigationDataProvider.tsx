import { createContext, type PropsWithChildren, useContext, useEffect, useMemo } from "react";
import { SessionContext } from "@/providers/Session";

interface NavigationData {
	/** Sets the data for the next screen, and replaces earlier data. */
	setNavigationData(key: string, value: unknown): void;
	/** Returns and removes the data. */
	readOnce<Value>(key: string): Value | undefined;
}

export const NavigationDataContext = createContext<NavigationData>({
	setNavigationData: () => undefined,
	readOnce: () => undefined,
});
NavigationDataContext.displayName = "NavigationDataContext";

/** Passes functions to the next screen, which can't be route parameters. */
export function NavigationDataProvider({ children }: PropsWithChildren) {
	const { session } = useContext(SessionContext);
	const valuesByKey = useMemo(() => new Map<string, unknown>(), []);
	const value = useMemo<NavigationData>(
		() => ({
			setNavigationData: (key, data) => valuesByKey.set(key, data),
			readOnce: <Value,>(key: string) => {
				const data = valuesByKey.get(key);
				valuesByKey.delete(key);
				return data as Value | undefined;
			},
		}),
		[valuesByKey],
	);

	// One user's pending actions must not run for the next user.
	const userId = session?.userId;
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when the user changes
	useEffect(() => () => valuesByKey.clear(), [valuesByKey, userId]);

	return <NavigationDataContext value={value}>{children}</NavigationDataContext>;
}

/**
 * For the receiving screen: returns a function that reads the data once. When the screen closes, unread data is
 * removed, so that a cancelled step doesn't run later.
 */
export function useReceivedNavigationData<Value>(key: string): () => Value | undefined {
	const { readOnce } = useContext(NavigationDataContext);
	useEffect(() => () => void readOnce(key), [readOnce, key]);
	return () => readOnce<Value>(key);
}
