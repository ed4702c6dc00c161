import { useCallback, useRef, useState } from "react";
import {
	type ClientCreateState,
	clientCreateReducer,
	initClientCreate,
} from "../utils/clientCreate";

type ClientChange = Partial<ClientCreateState>;
/** A change, or a function that computes it from the current state. */
export type UpdateClient = (
	change: ClientChange | ((client: ClientCreateState) => ClientChange),
) => void;

/**
 * Holds a new client while it is typed. A save reads `latestRef`: a change right before the press on "Save" isn't
 * rendered yet.
 */
export function useClientCreateReducer(initial: ClientCreateState = initClientCreate) {
	const [state, setState] = useState(initial);
	const latestRef = useRef(state);
	const update = useCallback<UpdateClient>((change) => {
		const client = typeof change === "function" ? change(latestRef.current) : change;
		latestRef.current = clientCreateReducer(latestRef.current, { type: "update", client });
		setState(latestRef.current);
	}, []);
	return { state, update, latestRef };
}
