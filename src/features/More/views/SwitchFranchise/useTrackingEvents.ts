import { useCallback } from "react";
import { CHANGED_FRANCHISE_EVENT, recordEvent } from "@/utils/analytics";

export function useTrackingEvents() {
	const trackFranchiseSwitch = useCallback(
		() => recordEvent({ name: CHANGED_FRANCHISE_EVENT, sendToAmplitude: true }),
		[],
	);
	return { trackFranchiseSwitch };
}
