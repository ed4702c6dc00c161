import { isToday } from "date-fns";
import { useEffect } from "react";
import { useUnscheduledAppointmentTrackingEvent } from "@/hooks/useUnscheduledAppointmentTrackingEvent";
import type { ParamsOf } from "@/navigation/routes";
import { useOfflineTracking } from "@/providers/OfflineTracking";
import { useEncodedUserId } from "@/providers/User";
import { useOnMount } from "@/tessaline";
import { Analytics, FAILED_TO_LOAD_VIEW, useRecordEvent } from "@/utils/analytics";
import { isNetworkFailure } from "@/utils/network";
import type { Visit } from "../../hooks";

interface VisitTrackingOptions {
	/** The params that the screen was opened with. */
	params: Partial<ParamsOf<"VisitView">>;
	visit: Visit | undefined;
	query: { data: unknown; loading: boolean; error?: Error };
}

/** Records in analytics who opens visits, and when one fails to load. */
export function useVisitTracking({ params, visit, query }: VisitTrackingOptions): void {
	const userId = useEncodedUserId();
	const { trackOfflinePageVisit } = useOfflineTracking();
	useOnMount(() => {
		trackOfflinePageVisit("visits");
		void Analytics.trackIntercomEvent("visit_view_loaded");
	});
	useUnscheduledAppointmentTrackingEvent({ type: "Visit", startAt: visit?.startAt });

	const { origin, visitDate, visitAssignment } = params;
	const recordFailure = useRecordEvent({
		name: FAILED_TO_LOAD_VIEW,
		customAttributes: {
			source: "Visit View",
			origin,
			is_visit_today: visitDate ? isToday(new Date(visitDate)) : undefined,
			is_visit_assigned_to_current_user: userId && visitAssignment?.includes(userId),
		},
		sendToAmplitude: true,
	});
	const hasFailed = !query.data && !query.loading && isNetworkFailure(query.error);
	useEffect(() => {
		if (hasFailed) recordFailure();
	}, [hasFailed, recordFailure]);
}
