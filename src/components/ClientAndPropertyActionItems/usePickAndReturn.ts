import { useCallback, useRef } from "react";
import { open, type RouteName, routePlaces } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

export interface PickerParams {
	/** Gets what was chosen. */
	callback?: (chosen: { id: string }) => void;
	/** The form to go back to; without it the picker stays. */
	returnRoute?: string;
	returnParams?: object;
}

/**
 * Hands over what was chosen and goes back to the form that asked, from any depth. The form keeps what it was
 * opened with. A second tap while the picker leaves chooses nothing.
 */
export function usePickAndReturn(params: PickerParams | undefined) {
	const latest = useLatest(params);
	const hasLeft = useRef(false);
	return useCallback((id: string) => {
		if (hasLeft.current) return;
		const { callback, returnRoute } = latest.current ?? {};
		callback?.({ id });
		if (!returnRoute || !(returnRoute in routePlaces)) return;
		hasLeft.current = true;
		open(returnRoute as RouteName);
	}, []);
}
