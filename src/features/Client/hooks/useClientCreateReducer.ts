import { useCallback, useRef, useState } from "react";
import {
	type ClientCreateState,
	clientCreateReducer,
	initClientCreate,
} from "../utils/clientCreate";

type Change = Partial<ClientCreateState>;
/** A change, or a function that computes it from the current state. */
export type UpdateClient = (change: Change | ((held: ClientCreateState) => Change)) => void;

/**
 * Holds a new client while it is typed. A save reads `latest`: a change right before the press on "Save" isn't
 * rendered yet.
 */
export function useClientCreateReducer(initial: ClientCreateState = initClientCreate) {
	const [state, setState] = useState(initial);
	const latest = useRef(state);
	const update = useCallback<UpdateClient>((change) => {
		const client = typeof change === "function" ? change(latest.current) : change;
		latest.current = clientCreateReducer(latest.current, { type: "update", client });
		setState(latest.current);
	}, []);
	return { state, update, latest };
}
