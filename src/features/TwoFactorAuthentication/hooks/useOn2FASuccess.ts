import { useCallback, useContext, useMemo } from "react";
import { NavigationDataContext, useReceivedNavigationData } from "@/providers/NavigationData";

const slotFor = (isSetup: boolean) => (isSetup ? "on2FASetupSuccess" : "on2FASuccess");

/**
 * What goes on once a person has proved a second factor. Store it, then open the screen that asks for the
 * proof; the screen runs it once, and it decides where to go. `isSetup` stands for a set-up, which ends
 * with a phone number that was proved for the first time.
 */
export function useOn2FASuccess() {
	const { setNavigationData, readOnce } = useContext(NavigationDataContext);
	const setOn2FASuccess = useCallback(
		(callback: () => unknown, isSetup = false) =>
			setNavigationData(slotFor(isSetup), () => callback()),
		[setNavigationData],
	);
	const on2FASuccess = useCallback(
		(argument?: unknown, isSetup = false) => {
			readOnce<(argument?: unknown) => unknown>(slotFor(isSetup))?.(argument);
		},
		[readOnce],
	);
	return useMemo(() => ({ setOn2FASuccess, on2FASuccess }), [setOn2FASuccess, on2FASuccess]);
}

/** For the screens that ask: what a person gave up must not run when somebody proves it another time. */
export function useForgetOn2FASuccess(isSetup = false): void {
	useReceivedNavigationData(slotFor(isSetup));
}
