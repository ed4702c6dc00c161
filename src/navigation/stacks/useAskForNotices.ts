import { useEffect } from "react";
import { useUserContext } from "@/providers/User";
import { askForNoticesOnce } from "@/utils/permissions";

/** Who works by the schedule hears when it changes, if he allows it. Others are asked elsewhere. */
export function useAskForNotices(isSchedule: boolean): void {
	const { id, admin } = useUserContext().user;
	const isWorker = isSchedule && !!id && !admin;
	useEffect(() => {
		if (isWorker) void askForNoticesOnce();
	}, [isWorker]);
}
