import { useCallback } from "react";
import { useIntl } from "react-intl";
import {
	EVENT_VIEW_ROUTE,
	open,
	REQUEST_VIEW_ROUTE,
	TASK_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
	VisitViewOrigin,
} from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { messages } from "../messages";
import type { ScheduledItem } from "../utils/toScheduledItem";

/** Opens an appointment on the screen for its type. */
export function useScheduleView(): { onPressScheduledItem: (item: ScheduledItem) => void } {
	const { formatMessage } = useIntl();
	const onPressScheduledItem = useCallback(
		(item: ScheduledItem) => {
			const { id, title, description, allDay, startAt, endAt, recurringSummary } = item;
			switch (item.typename) {
				case "task":
					return open(TASK_VIEW_ROUTE, { id });
				case "visit":
					return open(VISIT_VIEW_ROUTE, {
						visitId: id,
						origin: VisitViewOrigin.Schedule,
						visitDate: startAt,
						visitAssignment: item.assignedUsers.nodes.map((user) => user.id),
					});
				case "assessment":
					if (item.request) return open(REQUEST_VIEW_ROUTE, { requestId: item.request.id });
					return alerts.alert(formatMessage(messages.permissionErrorMessage));
				case "event":
					return open(EVENT_VIEW_ROUTE, {
						title: title ?? "",
						...(typeof description === "string" && { description }),
						allDay,
						// Already shifted, so that the event's screen shows the block's hours in any time zone.
						startAt,
						endAt,
						recurringSummary,
					});
			}
		},
		[formatMessage],
	);
	return { onPressScheduledItem };
}
