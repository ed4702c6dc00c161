import { useCallback, useRef, useState } from "react";
import {
	type ClientCreateState,
	clientCreateReducer,
	initClientCreate,
} from "../utils/clientCreate";

type Change = Partial<ClientCreateState>;
/** A change, or how to work it out from what is held by then. */
export type UpdateClient = (change: Change | ((held: ClientCreateState) => Change)) => void;

/**
 * Holds a new client while he is typed. `latest` is what a save reads: a change in the same moment as the
 * press on "Save" isn't drawn yet.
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
