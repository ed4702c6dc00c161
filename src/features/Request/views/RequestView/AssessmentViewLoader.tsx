import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { commonMessages } from "@/intl";
import { useParams } from "@/navigation/routes";
import { useAssessmentRequest } from "../../hooks";
import { RequestViewLoader } from "./RequestViewLoader";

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
