import { useApolloClient, useMutation, useQuery } from "@apollo/client/react";
import { useRef, useState } from "react";
import { sendOnce, submitChange } from "@/graphql/submit";
import type { FormSubmitError } from "@/tessaline";
import { recordError } from "@/utils/logging";
import {
	AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION,
	AI_RECEPTIONIST_SETTINGS_QUERY,
} from "../../documents/settings";

export const RECEPTIONIST_SETTINGS_FIELDS = [
	"smsEnabled",
	"voiceEnabled",
	"websiteChatEnabled",
] as const;
type Field = (typeof RECEPTIONIST_SETTINGS_FIELDS)[number];

/** The channels on which the receptionist answers. Each switch is saved separately. */
export function useReceptionistSettings() {
	const { data, loading, error, refetch } = useQuery(AI_RECEPTIONIST_SETTINGS_QUERY, {
		// Other users change them too.
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const client = useApolloClient();
	const [edit] = useMutation(AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION);
	const [hasFailed, setHasFailed] = useState(false);
	const [underWay, setUnderWay] = useState(0);
	/** How often each switch was changed, since answers may arrive out of order. */
	const turns = useRef<Partial<Record<Field, number>>>({});

	async function change(field: Field, value: boolean) {
		const turn = (turns.current[field] ?? 0) + 1;
		turns.current[field] = turn;
		setHasFailed(false);
		setUnderWay((count) => count + 1);
		try {
			const saved = await sendOnce(
				async () => {
					const variables = { input: { [field]: value } };
					return (await submitChange("receptionist", edit, variables)).data?.settings;
				},
				async () => {
					const { data: now } = await client.query({
						query: AI_RECEPTIONIST_SETTINGS_QUERY,
						fetchPolicy: "no-cache",
					});
					return now?.aiReceptionistSettings?.[field] === value && now.aiReceptionistSettings;
				},
			);
			if (!saved || turn !== turns.current[field]) return;
			// For the other switches, this answer may be older than the cache.
			client.cache.updateQuery({ query: AI_RECEPTIONIST_SETTINGS_QUERY }, (held) => ({
				aiReceptionistSettings: {
					...(held?.aiReceptionistSettings ?? saved),
					[field]: saved[field],
				},
			}));
		} catch (error) {
			const failure = error as FormSubmitError;
			if ("userErrors" in failure) {
				const list = Object.entries(failure.userErrors).map(([path, message]) => ({
					path,
					message,
				}));
				recordError(`AiReceptionistSettingsEdit userErrors: ${JSON.stringify(list)}`);
			} else recordError(failure.cause ?? failure);
			setHasFailed(true);
		} finally {
			setUnderWay((count) => count - 1);
		}
	}
	return {
		settings: data?.aiReceptionistSettings ?? undefined,
		loading,
		error,
		refetch,
		change,
		hasFailed,
		isSaving: underWay > 0,
	};
}
