import { type PropsWithChildren, useContext, useLayoutEffect, useMemo, useRef } from "react";
import { useToday } from "@/providers/Account";
import { SessionContext } from "@/providers/Session";
import { createStore } from "./createStore";
import { StoreContext } from "./makeUseStore";
import { beginDay } from "./sessionStore";

/** Provides the state that screens share. Each user gets a new one. */
export function SessionStoreProvider({ children }: PropsWithChildren) {
	const userId = useContext(SessionContext).session?.userId;
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new store for each user
	const store = useMemo(createStore, [userId]);

	const today = useToday();
	const lastDay = useRef(today);
	useLayoutEffect(() => {
		if (lastDay.current !== today) beginDay(store, today);
		lastDay.current = today;
	}, [store, today]);
	return <StoreContext value={store}>{children}</StoreContext>;
}
