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

function recordSaveError(error: FormSubmitError): void {
	if (!("userErrors" in error)) {
		recordError(error.cause ?? error);
		return;
	}
	const userErrors = Object.entries(error.userErrors).map(([path, message]) => ({ path, message }));
	recordError(`AiReceptionistSettingsEdit userErrors: ${JSON.stringify(userErrors)}`);
}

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
	/** By field, since responses may arrive out of order. */
	const latestRequestNumbersRef = useRef<Partial<Record<Field, number>>>({});

	const sendSetting = async (field: Field, value: boolean) => {
		const variables = { input: { [field]: value } };
		const { data: result } = await submitChange("receptionist", sendEdit, variables);
		return result?.settings;
	};
	/** The settings on the service, if they already have the value. */
	const findSavedSettings = async (field: Field, value: boolean) => {
		const { data: currentData } = await client.query({
			query: AI_RECEPTIONIST_SETTINGS_QUERY,
			fetchPolicy: "no-cache",
		});
		const currentSettings = currentData?.aiReceptionistSettings;
		return currentSettings?.[field] === value && currentSettings;
	};

	async function changeSetting(field: Field, value: boolean) {
		const requestNumber = (latestRequestNumbersRef.current[field] ?? 0) + 1;
		latestRequestNumbersRef.current[field] = requestNumber;
		setHasFailed(false);
		setSavingCount((count) => count + 1);
		try {
			const savedSettings = await sendOnce(
				() => sendSetting(field, value),
				() => findSavedSettings(field, value),
			);
			if (!savedSettings || requestNumber !== latestRequestNumbersRef.current[field]) return;
			// For the other switches, this response may be older than the cache.
			client.cache.updateQuery({ query: AI_RECEPTIONIST_SETTINGS_QUERY }, (cachedData) => ({
				aiReceptionistSettings: {
					...(cachedData?.aiReceptionistSettings ?? savedSettings),
					[field]: savedSettings[field],
				},
			}));
		} catch (error) {
			recordSaveError(error as FormSubmitError);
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
		changeSetting,
		hasFailed,
		isSaving: savingCount > 0,
	};
}
