import { useCallback, useContext, useMemo } from "react";
import { NavigationDataContext, useReceivedNavigationData } from "@/providers/NavigationData";

const getNavigationDataKey = (isSetup: boolean) => (isSetup ? "on2FASetupSuccess" : "on2FASuccess");

/**
 * What follows once the user has passed a second factor. Store it, then open the screen that asks for the code; the
 * screen runs it once, and it decides where to go. `isSetup` is for a setup, which ends with a phone number that was
 * verified for the first time.
 */
export function useOn2FASuccess() {
	const { setNavigationData, readOnce } = useContext(NavigationDataContext);
	const setOn2FASuccess = useCallback(
		(callback: () => unknown, isSetup = false) =>
			setNavigationData(getNavigationDataKey(isSetup), () => callback()),
		[setNavigationData],
	);
	const on2FASuccess = useCallback(
		(argument?: unknown, isSetup = false) => {
			const callback = readOnce<(argument?: unknown) => unknown>(getNavigationDataKey(isSetup));
			callback?.(argument);
		},
		[readOnce],
	);
	return useMemo(() => ({ setOn2FASuccess, on2FASuccess }), [setOn2FASuccess, on2FASuccess]);
}

/** For the screens that ask: what the user has given up must not run after a later verification. */
export function useForgetOn2FASuccess(isSetup = false): void {
	useReceivedNavigationData(getNavigationDataKey(isSetup));
}
