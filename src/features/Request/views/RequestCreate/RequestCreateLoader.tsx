import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";
import { messages } from "./messages";
import { RequestCreate } from "./RequestCreate";
import { useInitialRequest } from "./useInitialRequest";

export function RequestCreateLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.requestCreateHeader));
	const params = (useRoute().params ?? {}) as NonNullable<ParamsOf<"RequestCreate">>;
	const { initialRequest, error, refetch } = useInitialRequest(params);
	return initialRequest ? (
		<RequestCreate initialRequest={initialRequest} />
	) : (
		<LoadAndError loading={!error} error={error} onRetry={refetch} />
	);
}
