import { useCallback } from "react";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { JOIN_TEAM_ROUTE, LOGIN_ROUTE, navigationRef, open } from "@/navigation/routes";

/** Ends the join without signing in: the signed-out screens begin with the landing again. */
export function useLeaveJoin() {
	const dispatch = useAuthenticationDispatch();
	return useCallback(
		({ toLogin = false } = {}) => {
			if (toLogin) openLoginAfterwards();
			dispatch({ type: "JOIN_TEAM_CANCEL" });
		},
		[dispatch],
	);
}

/** When the join's screens are gone, the others are created anew: what was opened before would be lost. */
function openLoginAfterwards(): void {
	const stop = navigationRef.addListener("state", () => {
		if (navigationRef.getRootState()?.routeNames.includes(JOIN_TEAM_ROUTE)) return;
		stop();
		open(LOGIN_ROUTE, { acceptedInvitation: true });
	});
}
