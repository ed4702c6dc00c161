import { createContext, type PropsWithChildren, useContext, useMemo, useState } from "react";

interface LazyStartup {
	/** True once the first tabs are visible. Work that isn't urgent waits for this. */
	isMainTabsMounted: boolean;
	setIsMainTabsMounted(mounted: boolean): void;
}

const LazyStartupContext = createContext<LazyStartup>({
	isMainTabsMounted: false,
	setIsMainTabsMounted: () => undefined,
});
LazyStartupContext.displayName = "LazyStartupContext";

export const useLazyStartup = () => useContext(LazyStartupContext);

export function LazyStartupProvider({ children }: PropsWithChildren) {
	const [isMainTabsMounted, setIsMainTabsMounted] = useState(false);
	const value = useMemo(() => ({ isMainTabsMounted, setIsMainTabsMounted }), [isMainTabsMounted]);
	return <LazyStartupContext value={value}>{children}</LazyStartupContext>;
}
