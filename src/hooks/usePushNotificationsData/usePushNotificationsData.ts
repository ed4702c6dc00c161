import { useApolloClient, useQuery } from "@apollo/client/react";
import isEqual from "fast-deep-equal";
import { useCallback, useRef, useState } from "react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useIsMounted } from "@/hooks/useIsMounted";
import { recordError } from "@/utils/logging";
import { useLatest } from "@/utils/useLatest";
import {
	PUSH_NOTIFICATION_SETTINGS_QUERY,
	UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION,
} from "./documents";

const KINDS = [
	"activeTimer",
	"clientApprovedQuote",
	"clientMessage",
	"clientViewedQuote",
	"newOnlineBookingSubmission",
	"newRequest",
	"scheduleChange",
	"workSummary",
] as const;
export type PushNotificationSettings = Record<(typeof KINDS)[number], boolean>;

const pick = (settings: PushNotificationSettings) =>
	Object.fromEntries(KINDS.map((kind) => [kind, settings[kind]])) as PushNotificationSettings;

const everything = Object.fromEntries(
	KINDS.map((kind) => [kind, true]),
) as PushNotificationSettings;

/** The service stores all settings at once, so parallel saves could end with the older one. */
let lastSave: Promise<unknown> = Promise.resolve();

/** Which push messages a user receives, on all phones. `onLateError`: a save failed after the screen was closed. */
export function usePushNotificationsData(userId: string | undefined, onLateError?: () => void) {
	const client = useApolloClient();
	const isMounted = useIsMounted();
	const { data, loading, error, refetch } = useQuery(PUSH_NOTIFICATION_SETTINGS_QUERY, {
		variables: { userId: userId ?? "" },
		skip: !userId,
	});
	const stored = data?.user?.pushNotificationSettings;
	/** Changes that aren't stored yet. */
	const [chosen, setChosen] = useState<Partial<PushNotificationSettings>>();
	const newest = useRef<Partial<PushNotificationSettings>>(undefined);
	const [mutationError, setMutationError] = useState(false);
	const late = useLatest(onLateError);

	const onUpdateSettings = useCallback(
		(change: Partial<PushNotificationSettings>): void => {
			if (!userId) return;
			const changes = { ...newest.current, ...change };
			newest.current = changes;
			setChosen(changes);
			setMutationError(false);

			const save = async () => {
				// A newer change has replaced this one while it waited.
				if (newest.current !== changes) return;
				const read = async () => {
					const { data: present } = await client.query({
						query: PUSH_NOTIFICATION_SETTINGS_QUERY,
						variables: { userId },
						fetchPolicy: "network-only",
					});
					const held = present?.user?.pushNotificationSettings;
					if (!held) throw new Error("The settings can't be read");
					return pick(held);
				};
				// Another phone of this user may have changed the other settings.
				const next = { ...(await read()), ...changes };
				await sendOnce<unknown>(
					() =>
						apolloFormSubmitPromise(() =>
							client.mutate({
								mutation: UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION,
								variables: { id: userId, pushNotificationSettings: next },
								optimisticResponse: {
									data: {
										__typename: "UpsertUserPayload",
										user: {
											__typename: "User",
											id: userId,
											pushNotificationSettings: { __typename: "PushNotificationSettings", ...next },
										},
										userErrors: [],
									},
								} as never,
							}),
						),
					async () => isEqual(await read(), next),
				);
			};
			lastSave = lastSave.then(save).then(
				() => {
					if (newest.current !== changes) return;
					newest.current = undefined;
					if (isMounted()) setChosen(undefined);
				},
				() => {
					recordError("Unable to update the push notification settings");
					if (newest.current !== changes) return;
					newest.current = undefined;
					if (!isMounted()) return late.current?.();
					setChosen(undefined);
					setMutationError(true);
				},
			);
		},
		[client, userId, isMounted],
	);

	return {
		/** All settings are on while `isKnown` is false. */
		settings: { ...(stored ? pick(stored) : everything), ...chosen },
		isKnown: Boolean(stored),
		onUpdateSettings,
		loading,
		queryError: Boolean(error),
		error,
		refetch,
		mutationError,
	};
}
