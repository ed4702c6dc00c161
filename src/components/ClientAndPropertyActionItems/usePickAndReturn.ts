import { useCallback, useRef } from "react";
import { groupsOfRoute, open, type RouteName } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

export interface PickerParams {
	/** Called with the selected record. */
	callback?: (selected: { id: string }) => void;
	/** The form to return to. Without it, the picker stays open. */
	returnRoute?: string;
	returnParams?: object;
}

/**
 * Passes the selection to the form that opened the picker, and returns to it from any depth. The form keeps its
 * parameters. A second tap while the picker closes is ignored.
 */
export function usePickAndReturn(params: PickerParams | undefined) {
	const latestParams = useLatest(params);
	const hasReturned = useRef(false);
	return useCallback((id: string) => {
		if (hasReturned.current) return;
		const { callback, returnRoute } = latestParams.current ?? {};
		callback?.({ id });
		if (!returnRoute || !(returnRoute in groupsOfRoute)) return;
		hasReturned.current = true;
		open(returnRoute as RouteName);
	}, []);
}
