import { useContext, useEffect } from "react";
import { shouldPromptForNotificationPermissions } from "@/modules/Authentication/hooks";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { requestNotificationPermissionOnce } from "@/utils/permissions";

/** Asks workers with a schedule for the permission to notify them of changes. */
export function useAskForNotificationPermission(isSchedule: boolean): void {
	const { id, admin } = useUserContext().user;
	const isWorker = isSchedule && !!id && !admin;
	useEffect(() => {
		if (isWorker) void requestNotificationPermissionOnce();
	}, [isWorker]);
}

/**
 * Administrators have a screen for that question, after the sign-in or the setup wizard. This asks those who never got to
 * it, for instance because they left the app before. Call it with true if the app has started with its tabs.
 */
export function useAskAdminForNotificationPermission(isAtStart: boolean): void {
	const { admin } = useUserContext().user;
	const { session } = useContext(SessionContext);
	const shouldAsk =
		isAtStart && admin && shouldPromptForNotificationPermissions("denied", session ?? {});
	useEffect(() => {
		if (shouldAsk) void requestNotificationPermissionOnce();
	}, [shouldAsk]);
}
