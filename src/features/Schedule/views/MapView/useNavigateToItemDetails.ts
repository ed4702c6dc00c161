import { useCallback } from "react";
import { useIntl } from "react-intl";
import type { AppointmentDetails } from "@/modules/AppointmentMap";
import {
	open,
	REQUEST_VIEW_ROUTE,
	RequestViewTabScreenName,
	TASK_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { messages } from "../../messages";

/** Opens an appointment of the map on the screen for its type. */
export function useNavigateToItemDetails() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const canViewRequests = can("viewRequests");
	return useCallback(
		({ id, type }: AppointmentDetails) => {
			const navigateFromMapView = true;
			if (type === "visit") open(VISIT_VIEW_ROUTE, { visitId: id, navigateFromMapView });
			else if (type === "task") open(TASK_VIEW_ROUTE, { id, navigateFromMapView });
			else if (type === "assessment" && canViewRequests)
				open(REQUEST_VIEW_ROUTE, {
					requestId: id,
					screen: RequestViewTabScreenName.RequestTab,
					navigateFromMapView,
				});
			else if (type === "assessment") alerts.alert(formatMessage(messages.permissionErrorMessage));
		},
		[canViewRequests, formatMessage],
	);
}
