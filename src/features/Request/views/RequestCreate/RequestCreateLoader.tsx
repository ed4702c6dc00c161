import { useIntl } from "react-intl";
import { useFormStart } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useParams } from "@/navigation/routes";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { createInitialRequest, type RequestCreateFormState } from "./formState";
import { messages } from "./messages";
import { RequestCreate } from "./RequestCreate";

/** Opens the form once the client has loaded. */
export function RequestCreateLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.requestCreateHeader));
	const { clientId, ...scheduleSlot } = useParams("RequestCreate");
	const { user } = useUserContext();
	const userId = useEncodedUserId();
	const clientQuery = useClientQuery(clientId, "cache-and-network");
	const client = clientQuery.data?.client ?? undefined;
	const { initialValues, problem } = useFormStart<RequestCreateFormState>({
		sourceRecords: [{ ...clientQuery, isNeeded: Boolean(clientId), record: client }],
		getInitialValues: () =>
			createInitialRequest({
				client,
				...scheduleSlot,
				currentUser: { id: userId, name: user.name },
			}),
	});
	if (!initialValues) return <LoadAndError {...problem} />;
	return <RequestCreate initialRequest={initialValues} />;
}
