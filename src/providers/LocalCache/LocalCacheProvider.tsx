import { createContext, type PropsWithChildren, useContext, useMemo, useState } from "react";

interface LocalCacheState {
	/** While this is true, drafts count as deleted. */
	isDeleteInProgress: boolean;
	setIsDeleteInProgress(value: boolean): void;
}

export function createLocalCacheContext() {
	const Context = createContext<LocalCacheState>({
		isDeleteInProgress: false,
		setIsDeleteInProgress: () => undefined,
	});
	Context.displayName = "LocalCacheContext";

	function LocalCacheProvider({ children }: PropsWithChildren) {
		const [isDeleteInProgress, setIsDeleteInProgress] = useState(false);
		const value = useMemo(
			() => ({ isDeleteInProgress, setIsDeleteInProgress }),
			[isDeleteInProgress],
		);
		return <Context value={value}>{children}</Context>;
	}
	return { useLocalCacheContext: () => useContext(Context), LocalCacheProvider };
}

export const { useLocalCacheContext, LocalCacheProvider } = createLocalCacheContext();
