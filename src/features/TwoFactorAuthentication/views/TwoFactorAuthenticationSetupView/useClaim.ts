import { useCallback, useEffect, useRef } from "react";
import { useSetupTFAClaim } from "../../hooks";

/**
 * Claims the right to set up a second factor when the screen opens, while the person types. `claimed` waits
 * for it, and claims again when that has failed. It never fails itself: without the right the service
 * refuses the phone number, and then the person is told.
 */
export function useClaim() {
	const { setupTFAClaim } = useSetupTFAClaim();
	const claim = useRef<Promise<void>>(undefined);
	/** The token of a proved code takes the place of the one that carries the right. */
	const giveUpClaim = useCallback(() => {
		claim.current = undefined;
	}, []);
	const claimed = useCallback(() => {
		claim.current ??= setupTFAClaim().catch(giveUpClaim);
		return claim.current;
	}, [setupTFAClaim, giveUpClaim]);
	useEffect(() => {
		void claimed();
	}, [claimed]);
	return { claimed, giveUpClaim };
}
