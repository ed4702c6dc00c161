import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { RequestCreate } from "./RequestCreate";
import { useInitialRequest } from "./useInitialRequest";

export function RequestCreateLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.requestCreateHeader));
	const params = useParams("RequestCreate");
	const { initialRequest, error, refetch } = useInitialRequest(params);
	return initialRequest ? (
		<RequestCreate initialRequest={initialRequest} />
	) : (
		<LoadAndError loading={!error} error={error} onRetry={refetch} />
	);
}
