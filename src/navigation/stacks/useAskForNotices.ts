import { useEffect } from "react";
import { useUserContext } from "@/providers/User";
import { askForNoticesOnce } from "@/utils/permissions";

/** Asks workers with a schedule for the permission to notify them of changes. Other users are asked elsewhere. */
export function useAskForNotices(isSchedule: boolean): void {
	const { id, admin } = useUserContext().user;
	const isWorker = isSchedule && !!id && !admin;
	useEffect(() => {
		if (isWorker) void askForNoticesOnce();
	}, [isWorker]);
}
