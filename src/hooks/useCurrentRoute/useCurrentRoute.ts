import { useEffect, useState } from "react";
import { navigationRef } from "@/navigation/routes";

type State = ReturnType<typeof navigationRef.getRootState>;

/** The state of the whole navigation; the caller is drawn again whenever it changes. */
export function useNavigationRefState() {
	const read = () => navigationRef.current?.getRootState() as State | undefined;
	const [state, setState] = useState(read);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads a reference
	useEffect(() => {
		// The first screens may have come up since the caller was first drawn.
		setState(read());
		return navigationRef.addListener("state", ({ data }) => setState(data.state as State));
	}, []);
	return state;
}

/** The screen that is open, wherever it lies. */
export function useCurrentRoute() {
	useNavigationRefState();
	return navigationRef.current?.getCurrentRoute();
}
