import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { onMyWayContacts, useSmsOnMyWayTemplate } from "@/components/AddressActions";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { commonMessages } from "@/intl";
import { useParams } from "@/navigation/routes";
import { useAssessmentRequest, useRequestQuery } from "../../hooks";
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

/** An assessment is shown with the request that it belongs to. */
export function AssessmentViewLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation<{ setParams: (params: object) => void }>();
	const { assessmentId, requestId } = useParams("AssessmentViewLoader");
	const { data, loading, error, refetch } = useAssessmentRequest(assessmentId);
	const foundRequestId = data?.assessment?.request?.id;
	// In the route's parameters, the assistant finds it too. It stays there when the assessment is deleted.
	useEffect(() => {
		if (!foundRequestId || foundRequestId === requestId) return;
		navigation.setParams({ requestId: foundRequestId });
	}, [foundRequestId, requestId, navigation]);
	if (requestId) return <RequestViewLoader />;
	const isGone = Boolean(data) && !foundRequestId && !loading && !error;
	const problem = isGone
		? { error: { message: formatMessage(commonMessages.recordGone) } }
		: { error, onRetry: refetch };
	return (
		<>
			<NavigationHeader />
			<LoadAndError loading={loading || Boolean(foundRequestId)} {...problem} />
		</>
	);
}
