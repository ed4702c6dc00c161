import { useEffect, useState } from "react";
import { navigationRef } from "@/navigation/routes";

type State = ReturnType<typeof navigationRef.getRootState>;

/** The state of the whole navigation. Re-renders the caller at each change. */
export function useNavigationRefState() {
	const readState = () => navigationRef.current?.getRootState() as State | undefined;
	const [state, setState] = useState(readState);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads a ref
	useEffect(() => {
		// The first screens may have mounted since the first render.
		setState(readState());
		return navigationRef.addListener("state", ({ data }) => setState(data.state as State));
	}, []);
	return state;
}

/** The focused route, in whatever navigator it is. */
export function useCurrentRoute() {
	useNavigationRefState();
	return navigationRef.current?.getCurrentRoute();
}
