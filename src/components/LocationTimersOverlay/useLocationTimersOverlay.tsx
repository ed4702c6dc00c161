import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from "react";
import { useAccountContext } from "@/providers/Account";
import type { ContentOverlayHandle } from "@/tessaline";
import { LocationTimersOverlay } from "./LocationTimersOverlay";
import { isOverlayDue, type Moment } from "./seen";

/** The overlay about location timers. It isn't mounted until it is due. */
export function useLocationTimersOverlay(moment: Moment): {
	openIfDue: () => void;
	overlay: ReactNode;
} {
	const { account, hasServiceResponded } = useAccountContext();
	const { locationTimersEnabled } = account;
	// Only an answer of the service can say that the account no longer has them.
	const isKnown = locationTimersEnabled || hasServiceResponded;
	const overlay = useRef<ContentOverlayHandle>(null);
	const [openings, setOpenings] = useState(0);
	useLayoutEffect(() => {
		if (openings) overlay.current?.open();
	}, [openings]);
	const openIfDue = useCallback(() => {
		if (isKnown && isOverlayDue(moment, locationTimersEnabled)) setOpenings((count) => count + 1);
	}, [moment, locationTimersEnabled, isKnown]);
	return {
		openIfDue,
		overlay: openings ? (
			<LocationTimersOverlay featureOverlayRef={overlay} isOffered={locationTimersEnabled} />
		) : null,
	};
}
