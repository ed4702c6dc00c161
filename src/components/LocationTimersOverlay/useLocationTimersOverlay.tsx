import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from "react";
import { useAccountContext } from "@/providers/Account";
import type { ContentOverlayHandle } from "@/tessaline";
import { LocationTimersOverlay } from "./LocationTimersOverlay";
import { isOverlayDue, type OfferMoment } from "./offers";

/** The overlay about location timers. It isn't mounted until it is due. */
export function useLocationTimersOverlay(moment: OfferMoment): {
	openIfDue: () => void;
	overlay: ReactNode;
} {
	const { account, hasServiceResponded } = useAccountContext();
	const { locationTimersEnabled } = account;
	// Only an answer of the service can say that the account no longer has them.
	const isAvailabilityKnown = locationTimersEnabled || hasServiceResponded;
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const [openingCount, setOpeningCount] = useState(0);
	useLayoutEffect(() => {
		if (openingCount) overlayRef.current?.open();
	}, [openingCount]);
	const openIfDue = useCallback(() => {
		if (isAvailabilityKnown && isOverlayDue(moment, locationTimersEnabled))
			setOpeningCount((count) => count + 1);
	}, [moment, locationTimersEnabled, isAvailabilityKnown]);
	return {
		openIfDue,
		overlay: openingCount ? (
			<LocationTimersOverlay featureOverlayRef={overlayRef} isAvailable={locationTimersEnabled} />
		) : null,
	};
}
