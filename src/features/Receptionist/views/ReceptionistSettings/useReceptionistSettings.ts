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
	const [sendEdit] = useMutation(AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION);
	const [hasFailed, setHasFailed] = useState(false);
	const [savingCount, setSavingCount] = useState(0);
	/** How often each switch was changed, since answers may arrive out of order. */
	const latestRequestNumbersRef = useRef<Partial<Record<Field, number>>>({});

	async function change(field: Field, value: boolean) {
		const requestNumber = (latestRequestNumbersRef.current[field] ?? 0) + 1;
		latestRequestNumbersRef.current[field] = requestNumber;
		setHasFailed(false);
		setSavingCount((count) => count + 1);
		try {
			const savedSettings = await sendOnce(
				async () => {
					const variables = { input: { [field]: value } };
					return (await submitChange("receptionist", sendEdit, variables)).data?.settings;
				},
				async () => {
					const { data: currentData } = await client.query({
						query: AI_RECEPTIONIST_SETTINGS_QUERY,
						fetchPolicy: "no-cache",
					});
					return (
						currentData?.aiReceptionistSettings?.[field] === value &&
						currentData.aiReceptionistSettings
					);
				},
			);
			if (!savedSettings || requestNumber !== latestRequestNumbersRef.current[field]) return;
			// For the other switches, this answer may be older than the cache.
			client.cache.updateQuery({ query: AI_RECEPTIONIST_SETTINGS_QUERY }, (cachedData) => ({
				aiReceptionistSettings: {
					...(cachedData?.aiReceptionistSettings ?? savedSettings),
					[field]: savedSettings[field],
				},
			}));
		} catch (error) {
			const failure = error as FormSubmitError;
			if ("userErrors" in failure) {
				const userErrors = Object.entries(failure.userErrors).map(([path, message]) => ({
					path,
					message,
				}));
				recordError(`AiReceptionistSettingsEdit userErrors: ${JSON.stringify(userErrors)}`);
			} else recordError(failure.cause ?? failure);
			setHasFailed(true);
		} finally {
			setSavingCount((count) => count - 1);
		}
	}
	return {
		settings: data?.aiReceptionistSettings ?? undefined,
		loading,
		error,
		refetch,
		change,
		hasFailed,
		isSaving: savingCount > 0,
	};
}
