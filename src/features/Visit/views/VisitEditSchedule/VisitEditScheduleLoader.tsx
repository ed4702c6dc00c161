import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useVisitPermissions } from "../../hooks";
import { messages } from "./messages";
import { VISIT_SCHEDULE_QUERY } from "./useVisitEditSchedule";
import { VisitEditSchedule } from "./VisitEditSchedule";

/** Uses the cached visit, which its own screen has usually loaded. */
export function VisitEditScheduleLoader() {
	const { formatMessage } = useIntl();
	const { visitId = "" }: Partial<ParamsOf<"VisitEditSchedule">> = useParams("VisitEditSchedule");
	useModalTitle(formatMessage(messages.scheduleTitle));

	const { canViewArrivalWindows } = useVisitPermissions();
	const { data, loading, error, refetch } = useQuery(VISIT_SCHEDULE_QUERY, {
		variables: { visitId },
		skip: !visitId,
	});
	const visit = data?.visit;
	const isMissing = !visit && !loading;
	if (!visit)
		return <LoadAndError loading={loading} error={error ?? isMissing} onRetry={refetch} />;
	return <VisitEditSchedule visit={visit} arrivalWindowsEnabled={canViewArrivalWindows} />;
}
