import { useCallback, useEffect, useRef } from "react";
import { useSetupTFAClaim } from "../../hooks";

/**
 * Requests the right to set up a second factor when the screen opens, while the user types. `waitForClaim` waits for it,
 * and requests it again after a failure. It never rejects: without the right the service refuses the phone number,
 * and the user sees that.
 */
export function useSetupClaim() {
	const { setupTFAClaim } = useSetupTFAClaim();
	const claimPromiseRef = useRef<Promise<void>>(undefined);
	/** The token of a verified code replaces the one that carries the right. */
	const discardClaim = useCallback(() => {
		claimPromiseRef.current = undefined;
	}, []);
	const waitForClaim = useCallback(() => {
		claimPromiseRef.current ??= setupTFAClaim().catch(discardClaim);
		return claimPromiseRef.current;
	}, [setupTFAClaim, discardClaim]);
	useEffect(() => {
		void waitForClaim();
	}, [waitForClaim]);
	return { waitForClaim, discardClaim };
}
