import { useMutation, useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { sendOnce, submitChange } from "@/graphql/submit";
import {
	AI_RECEPTIONIST_SMS_STATE_MUTATION,
	AI_RECEPTIONIST_SMS_STATE_QUERY,
	AI_RECEPTIONIST_SMS_STATE_UPDATE_SUBSCRIPTION,
} from "../documents/chat";

/** Whether the receptionist answers this conversation. */
export function useAiReceptionist(id: string) {
	const { data, refetch, subscribeToMore } = useQuery(AI_RECEPTIONIST_SMS_STATE_QUERY, {
		variables: { id },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const [edit] = useMutation(AI_RECEPTIONIST_SMS_STATE_MUTATION);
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
	const state = data?.aiReceptionistSmsState;
	return {
		aiReceptionistSmsStateAvailable: state?.available ?? false,
		aiReceptionistSmsStateStatus: state?.status ?? false,
		/** Rejects if it couldn't be changed. */
		toggleAiReceptionist: (status: boolean) =>
			sendOnce<unknown>(
				async () => {
					const { data: answer } = await submitChange(id, edit, { id, status });
					if (!answer?.success) throw new Error("The receptionist wasn't turned");
				},
				async () => (await refetch()).data?.aiReceptionistSmsState?.status === status,
			),
	};
}
