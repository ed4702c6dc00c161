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
	const { loading: _, error: __, refetch: ___, ...template } = useSmsOnMyWayTemplate();
	const request = view.record;
	const assessmentId = request?.assessment?.id;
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
				onMyWayConfiguration={
					request && assessmentId
						? {
								objectId: assessmentId,
								objectContacts: onMyWayContacts(request.client, request.property),
								...template,
							}
						: undefined
				}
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
	const found = data?.assessment?.request?.id;
	// In the route, the assistant finds it, too. It stays there when the assessment is deleted.
	useEffect(() => {
		if (found && found !== requestId) navigation.setParams({ requestId: found });
	}, [found, requestId, navigation]);
	if (requestId) return <RequestViewLoader />;
	const isGone = Boolean(data) && !found && !loading && !error;
	const problem = isGone
		? { error: { message: formatMessage(commonMessages.recordGone) } }
		: { error, onRetry: refetch };
	return (
		<>
			<NavigationHeader />
			<LoadAndError loading={loading || Boolean(found)} {...problem} />
		</>
	);
}
