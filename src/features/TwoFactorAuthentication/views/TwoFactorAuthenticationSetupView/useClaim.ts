import { useCallback, useEffect, useRef } from "react";
import { useSetupTFAClaim } from "../../hooks";

/**
 * Requests the right to set up a second factor when the screen opens, while the user types. `claimed` waits for it,
 * and requests it again after a failure. It never rejects: without the right the service refuses the phone number,
 * and the user sees that.
 */
export function useClaim() {
	const { setupTFAClaim } = useSetupTFAClaim();
	const claim = useRef<Promise<void>>(undefined);
	/** The token of a verified code replaces the one that carries the right. */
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
