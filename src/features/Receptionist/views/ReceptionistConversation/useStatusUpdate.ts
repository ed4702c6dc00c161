import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import type { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { showToast } from "@/tessaline";
import {
	AI_RECEPTIONIST_BULK_SESSION_STATUS_UPDATE_MUTATION,
	AI_RECEPTIONIST_SESSION_QUERY,
} from "../../documents/sessions";
import { messages } from "./messages";

export function useStatusUpdate() {
	const { formatMessage } = useIntl();
	const [update] = useMutation(AI_RECEPTIONIST_BULK_SESSION_STATUS_UPDATE_MUTATION);
	const tell = (isSuccess: boolean) =>
		showToast({
			message: formatMessage(messages[isSuccess ? "statusUpdateSuccess" : "statusUpdateError"]),
			bottomTabsVisible: true,
		});
	return {
		async handleStatusUpdate(conversationIds: string[], status: AiReceptionistSessionStatusType) {
			try {
				const { data } = await update({
					variables: { input: { conversationIds, status } },
					refetchQueries: conversationIds.map((id) => ({
						query: AI_RECEPTIONIST_SESSION_QUERY,
						variables: { id },
					})),
				});
				tell(data?.aiReceptionistBulkSessionStatusUpdate?.success === true);
			} catch {
				tell(false);
			}
		},
	};
}
