import { onMyWayContacts, useSmsOnMyWayTemplate } from "@/components/AddressActions";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { useRequestQuery } from "../../hooks";
import { RequestView } from "./RequestView";

/** Fetches the request, with what the user may see of it. */
export function RequestViewLoader() {
	const { requestId, screen } = useParams("RequestView");
	const query = useRequestQuery(requestId, "cache-and-network");
	const view = useRecordScreen({ id: requestId, record: query.data?.request, ...query });
	const {
		loading: _loading,
		error: _error,
		refetch: _refetch,
		...template
	} = useSmsOnMyWayTemplate();
	const request = view.record;
	const assessmentId = request?.assessment?.id;
	const onMyWayConfiguration =
		request && assessmentId
			? {
					objectId: assessmentId,
					objectContacts: onMyWayContacts(request.client, request.property),
					...template,
				}
			: undefined;
	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(request?.client.phones)} />}
			/>
			<RequestView
				view={view}
				screen={screen}
				assessmentBookingConfirmationEnabled={
					query.data?.bookingConfirmationFeature?.enabled ?? false
				}
				onMyWayConfiguration={onMyWayConfiguration}
			/>
		</>
	);
}
