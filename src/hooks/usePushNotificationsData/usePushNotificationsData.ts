import { useApolloClient, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { recordError } from "@/utils/logging";
import {
	PUSH_NOTIFICATION_SETTINGS_QUERY,
	UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION,
} from "./documents";

const everything = {
	activeTimer: true,
	clientApprovedQuote: true,
	clientMessage: true,
	clientViewedQuote: true,
	newOnlineBookingSubmission: true,
	newRequest: true,
	scheduleChange: true,
	workSummary: true,
};
export type PushNotificationSettings = typeof everything;

/** Which push messages a user receives, on all phones. */
export function usePushNotificationsData(userId: string | undefined) {
	const client = useApolloClient();
	const { data, loading, error, refetch } = useQuery(PUSH_NOTIFICATION_SETTINGS_QUERY, {
		variables: { userId: userId ?? "" },
		skip: !userId,
	});
	const stored = data?.user?.pushNotificationSettings;
	// The mutation doesn't accept a type name.
	const settings = { ...everything, ...stored, __typename: undefined };
	const [mutationError, setMutationError] = useState(false);

	async function onUpdateSettings(change: Partial<PushNotificationSettings>): Promise<void> {
		if (!userId) return;
		const pushNotificationSettings = { ...settings, ...change };
		const user = {
			__typename: "User",
			id: userId,
			pushNotificationSettings: {
				...pushNotificationSettings,
				__typename: "PushNotificationSettings",
			},
		};
		setMutationError(false);
		try {
			await apolloFormSubmitPromise(() =>
				client.mutate({
					mutation: UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION,
					variables: { id: userId, pushNotificationSettings },
					optimisticResponse: {
						data: { __typename: "UpsertUserPayload", user, userErrors: [] },
					} as never,
				}),
			);
		} catch {
			recordError("Unable to update the push notification settings");
			setMutationError(true);
		}
	}

	return {
		/** All settings are on while `isKnown` is false. */
		settings,
		isKnown: Boolean(stored),
		onUpdateSettings,
		loading,
		queryError: Boolean(error),
		error,
		refetch,
		mutationError,
	};
}
