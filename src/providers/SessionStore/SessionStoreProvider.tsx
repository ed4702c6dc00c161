import { isSameDay, startOfToday } from "date-fns";
import { type PropsWithChildren, useContext, useMemo, useRef } from "react";
import { SessionContext } from "@/providers/Session";
import { useAppState } from "@/utils/appState";
import { createStore } from "./createStore";
import { StoreContext } from "./makeUseStore";
import { beginDay } from "./sessionStore";

/** State that screens share. Each person begins with a new one. */
export function SessionStoreProvider({ children }: PropsWithChildren) {
	const userId = useContext(SessionContext).session?.userId;
	// biome-ignore lint/correctness/useExhaustiveDependencies: a store for each person
	const store = useMemo(createStore, [userId]);

	const today = useRef(startOfToday());
	useAppState(() => {
		const lastDay = today.current;
		today.current = startOfToday();
		if (!isSameDay(lastDay, today.current)) beginDay(store, lastDay);
	});
	return <StoreContext value={store}>{children}</StoreContext>;
}
