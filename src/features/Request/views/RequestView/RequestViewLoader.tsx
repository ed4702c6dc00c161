import { useState } from "react";
import { useIntl } from "react-intl";
import { onMyWayContacts, useSmsOnMyWayTemplate } from "@/components/AddressActions";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { commonMessages } from "@/intl";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useAssessmentRequest, useRequestQuery } from "../../hooks";
import { RequestView } from "./RequestView";

interface RequestViewLoaderProps {
	/** Used if the route names no request. */
	props?: { requestId: string };
}

/** Fetches the request, with what the user may see of it. */
export function RequestViewLoader({ props }: RequestViewLoaderProps) {
	const params: Partial<ParamsOf<"RequestView">> = useParams("RequestView");
	const requestId = params.requestId ?? props?.requestId ?? "";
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
				screen={params.screen}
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
	const { assessmentId } = useParams("AssessmentViewLoader");
	const { data, loading, error, refetch } = useAssessmentRequest(assessmentId);
	// Kept once it is known: the request stays when its assessment is deleted.
	const [requestId, setRequestId] = useState<string>();
	const found = data?.assessment?.request?.id;
	if (found && found !== requestId) setRequestId(found);
	if (requestId) return <RequestViewLoader props={{ requestId }} />;
	const isGone = Boolean(data) && !loading && !error;
	const problem = isGone
		? { error: { message: formatMessage(commonMessages.recordGone) } }
		: { error, onRetry: refetch };
	return (
		<>
			<NavigationHeader />
			<LoadAndError loading={loading} {...problem} />
		</>
	);
}
