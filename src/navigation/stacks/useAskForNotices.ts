import { useEffect } from "react";
import { useUserContext } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { requestNotificationPermission } from "@/utils/permissions";

/** Who works by the schedule hears when it changes, if he allows it. Others are asked elsewhere. */
export function useAskForNotices(isSchedule: boolean): void {
	const { id, admin } = useUserContext().user;
	const isWorker = isSchedule && !!id && !admin;
	useEffect(() => {
		if (!isWorker) return;
		requestNotificationPermission().catch((error) =>
			recordError("Allow push notifications error", { componentStack: error?.stack }),
		);
	}, [isWorker]);
}
