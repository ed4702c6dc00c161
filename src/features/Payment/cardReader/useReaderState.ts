import { useCallback, useRef, useState } from "react";
import type { PaymentReaderState } from "./paymentReaderState";

/** The state of a payment at a reader. `getState` returns the newest one, since events may arrive faster than renders. */
export function useReaderState(initialState: PaymentReaderState) {
	const [state, setState] = useState(initialState);
	const stateRef = useRef(state);
	const getState = useCallback(() => stateRef.current, []);
	const updateState = useCallback((changedState: Partial<PaymentReaderState>) => {
		stateRef.current = { ...stateRef.current, ...changedState };
		setState(stateRef.current);
	}, []);
	return { state, getState, updateState };
}
