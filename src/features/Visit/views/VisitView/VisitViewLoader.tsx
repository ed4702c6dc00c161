import { onMyWayContacts, useSmsOnMyWayTemplate } from "@/components/AddressActions";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useVisitQuery } from "../../hooks";
import { useVisitTracking } from "./useVisitTracking";
import { VisitView } from "./VisitView";

/** Loads the visit, and shows preloaded data at once. */
export function VisitViewLoader() {
	const params: Partial<ParamsOf<"VisitView">> = useParams("VisitView");
	const { visitId = "", screen } = params;
	const query = useVisitQuery(visitId);
	const view = useRecordScreen({ id: visitId, record: query.data?.visit, ...query });
	const {
		onMyWayMessageTemplate,
		isOnMyWayMissing,
		onMyWayCallbackOptions,
		onMyWayAssignedVehicle,
	} = useSmsOnMyWayTemplate();
	const visit = view.record;
	useVisitTracking({ params, visit, query });
	const clientPhones = getClientPhones(visit?.visitClient.phones);
	const onMyWayConfiguration = visit && {
		objectId: visit.id,
		objectContacts: onMyWayContacts(visit.visitClient, visit.visitProperty),
		onMyWayMessageTemplate,
		isOnMyWayMissing,
		onMyWayCallbackOptions,
		onMyWayAssignedVehicle,
	};

	return (
		<>
			<NavigationHeader action={<ClientContactOptions clientNumbers={clientPhones} />} />
			<VisitView
				visitId={visitId}
				view={view}
				screen={screen}
				onMyWayConfiguration={onMyWayConfiguration}
			/>
		</>
	);
}
