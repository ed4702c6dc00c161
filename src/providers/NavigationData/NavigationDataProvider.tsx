import { createContext, type PropsWithChildren, useContext, useEffect, useMemo } from "react";
import { SessionContext } from "@/providers/Session";

interface NavigationData {
	/** Leaves something for the screen that is about to open, in place of what was there. */
	setNavigationData(key: string, value: unknown): void;
	/** Takes it out: a second call gives nothing. */
	readOnce<Value>(key: string): Value | undefined;
}

export const NavigationDataContext = createContext<NavigationData>({
	setNavigationData: () => undefined,
	readOnce: () => undefined,
});
NavigationDataContext.displayName = "NavigationDataContext";

/** Hands functions from one screen to the next, which parameters shouldn't carry. */
export function NavigationDataProvider({ children }: PropsWithChildren) {
	const { session } = useContext(SessionContext);
	const held = useMemo(() => new Map<string, unknown>(), []);
	const value = useMemo<NavigationData>(
		() => ({
			setNavigationData: (key, data) => held.set(key, data),
			readOnce: <Value,>(key: string) => {
				const data = held.get(key);
				held.delete(key);
				return data as Value | undefined;
			},
		}),
		[held],
	);

	// What one person was about to confirm must not run for the next.
	const userId = session?.userId;
	// biome-ignore lint/correctness/useExhaustiveDependencies: whenever the person changes
	useEffect(() => () => held.clear(), [held, userId]);

	return <NavigationDataContext value={value}>{children}</NavigationDataContext>;
}

/**
 * For the screen that receives the data: a function that takes it out. What the screen didn't take
 * goes with it: a step that was called off must not run when another one succeeds.
 */
export function useReceivedNavigationData<Value>(key: string): () => Value | undefined {
	const { readOnce } = useContext(NavigationDataContext);
	useEffect(() => () => void readOnce(key), [readOnce, key]);
	return () => readOnce<Value>(key);
}
