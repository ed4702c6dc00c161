import { useMutation, useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { sendOnce, submitChange } from "@/graphql/submit";
import {
	AI_RECEPTIONIST_SMS_STATE_MUTATION,
	AI_RECEPTIONIST_SMS_STATE_QUERY,
	AI_RECEPTIONIST_SMS_STATE_UPDATE_SUBSCRIPTION,
} from "../documents/chat";

/** Whether the receptionist answers this conversation. */
export function useAiReceptionist(conversationId: string) {
	const { data, refetch, subscribeToMore } = useQuery(AI_RECEPTIONIST_SMS_STATE_QUERY, {
		variables: { id: conversationId },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const [editState] = useMutation(AI_RECEPTIONIST_SMS_STATE_MUTATION);
	useEffect(
		() =>
			subscribeToMore({
				document: AI_RECEPTIONIST_SMS_STATE_UPDATE_SUBSCRIPTION,
				// An event only says that there is something to refetch.
				updateQuery: () => {
					refetch().catch(() => undefined);
				},
				onError: () => undefined,
			}),
		[subscribeToMore, refetch],
	);

	/** Rejects if it couldn't be changed. */
	function toggleAiReceptionist(status: boolean): Promise<boolean> {
		const saveStatus = async () => {
			const variables = { id: conversationId, status };
			const { data: result } = await submitChange(conversationId, editState, variables);
			if (!result?.success) throw new Error("The receptionist's status wasn't changed");
			return true;
		};
		const isStatusSaved = async () => {
			const { data: newestData } = await refetch();
			return newestData?.aiReceptionistSmsState?.status === status;
		};
		return sendOnce(saveStatus, isStatusSaved);
	}

	const state = data?.aiReceptionistSmsState;
	return {
		aiReceptionistSmsStateAvailable: state?.available ?? false,
		aiReceptionistSmsStateStatus: state?.status ?? false,
		toggleAiReceptionist,
	};
}
