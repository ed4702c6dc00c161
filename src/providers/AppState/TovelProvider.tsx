import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { storage, storeOptional, TOVEL_RELEASE_TRACKING_KEY } from "@/utils/storage";

interface Tovel {
	tovelReleaseTracked: boolean;
	enableTovelReleaseTracked(): void;
}

export function createTovelContext() {
	const Context = createContext<Tovel | undefined>(undefined);
	Context.displayName = "TovelContext";

	function useTovel(): Tovel {
		const tovel = useContext(Context);
		if (!tovel) throw new Error("useTovel must be used within a TovelProvider");
		return tovel;
	}

	/** Stores permanently that the release was tracked on this phone. */
	function TovelProvider({ children }: PropsWithChildren) {
		const [tovelReleaseTracked, setTovelReleaseTracked] = useState(true);

		// biome-ignore lint/correctness/useExhaustiveDependencies: read again whenever the flag changes
		useEffect(() => {
			setTovelReleaseTracked(storage.readBoolean(TOVEL_RELEASE_TRACKING_KEY) ?? false);
		}, [tovelReleaseTracked]);

		const enableTovelReleaseTracked = useCallback(() => {
			if (tovelReleaseTracked) return;
			storeOptional(TOVEL_RELEASE_TRACKING_KEY, true);
			setTovelReleaseTracked(true);
		}, [tovelReleaseTracked]);

		const value = useMemo(
			() => ({ tovelReleaseTracked, enableTovelReleaseTracked }),
			[tovelReleaseTracked, enableTovelReleaseTracked],
		);
		return <Context value={value}>{children}</Context>;
	}
	return { useTovel, TovelProvider };
}

export const { useTovel, TovelProvider } = createTovelContext();
