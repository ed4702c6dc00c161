import { useCallback } from "react";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { JOIN_TEAM_ROUTE, LOGIN_ROUTE, navigationRef, open } from "@/navigation/routes";

/** Ends the join without signing in: the signed-out screens begin with the landing again. */
export function useLeaveJoin() {
	const dispatch = useAuthenticationDispatch();
	const leaveJoin = useCallback(() => dispatch({ type: "JOIN_TEAM_CANCEL" }), [dispatch]);
	const leaveJoinForLogin = useCallback(() => {
		openLoginAfterJoin();
		leaveJoin();
	}, [leaveJoin]);
	return { leaveJoin, leaveJoinForLogin };
}

/**
 * Opens the login once the join's screens are gone. The navigator creates the other screens anew then, so a login that
 * was opened before would be lost.
 */
function openLoginAfterJoin(): void {
	const unsubscribe = navigationRef.addListener("state", () => {
		const isJoinOpen = navigationRef.getRootState()?.routeNames.includes(JOIN_TEAM_ROUTE);
		if (isJoinOpen) return;
		unsubscribe();
		open(LOGIN_ROUTE, { acceptedInvitation: true });
	});
}
