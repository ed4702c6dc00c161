import { useApolloClient, useMutation } from "@apollo/client/react";
import { type MessageDescriptor, useIntl } from "react-intl";
import type { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { showToast } from "@/tessaline";
import {
	AI_RECEPTIONIST_BULK_SESSION_STATUS_UPDATE_MUTATION,
	AI_RECEPTIONIST_SESSION_QUERY,
} from "../../documents/sessions";
import { messages } from "./messages";

export function useStatusUpdate() {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const [sendStatusUpdate] = useMutation(AI_RECEPTIONIST_BULK_SESSION_STATUS_UPDATE_MUTATION);
	const showResult = (result: MessageDescriptor) =>
		showToast({ message: formatMessage(result), bottomTabsVisible: true });
	return {
		async handleStatusUpdate(conversationIds: string[], status: AiReceptionistSessionStatusType) {
			const sessionQueries = conversationIds.map((id) => ({
				query: AI_RECEPTIONIST_SESSION_QUERY,
				variables: { id },
			}));
			const send = async () => {
				const { data } = await apolloFormSubmitPromise(() =>
					sendStatusUpdate({
						variables: { input: { conversationIds, status } },
						refetchQueries: sessionQueries,
					}),
				);
				if (!data?.success) throw new Error("The status wasn't updated");
			};
			const haveAllStatus = async () => {
				const results = await Promise.all(
					sessionQueries.map((query) => client.query({ ...query, fetchPolicy: "network-only" })),
				);
				return results.every(({ data }) => data?.aiReceptionistSession?.status === status);
			};
			await sendOnce<unknown>(send, haveAllStatus).then(
				() => showResult(messages.statusUpdateSuccess),
				() => showResult(messages.statusUpdateError),
			);
		},
	};
}
