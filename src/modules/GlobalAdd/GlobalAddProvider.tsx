import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	type SetStateAction,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { SessionContext } from "@/providers/Session";

interface GlobalAddState {
	globalAddOpen: boolean;
	setGlobalAddOpen: Dispatch<SetStateAction<boolean>>;
}

export const GlobalAddContext = createContext<GlobalAddState>({
	globalAddOpen: false,
	setGlobalAddOpen: () => undefined,
});
GlobalAddContext.displayName = "GlobalAddContext";

export const useGlobalAdd = () => useContext(GlobalAddContext);

/** Provides whether the menu of the "+" is open. The whole app shares one state. */
export function GlobalAddProvider({ children }: PropsWithChildren) {
	const [globalAddOpen, setGlobalAddOpen] = useState(false);
	const { userId } = useContext(SessionContext).session ?? {};
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when the user changes
	useEffect(() => () => setGlobalAddOpen(false), [userId]);
	const value = useMemo(() => ({ globalAddOpen, setGlobalAddOpen }), [globalAddOpen]);
	return <GlobalAddContext value={value}>{children}</GlobalAddContext>;
}
