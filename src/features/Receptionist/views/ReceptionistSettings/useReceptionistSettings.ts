import { useMutation, useQuery } from "@apollo/client/react";
import { useRef, useState } from "react";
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

/** The channels on which the receptionist answers. Each turn of a switch is saved by itself. */
export function useReceptionistSettings() {
	const { data, loading, error, refetch } = useQuery(AI_RECEPTIONIST_SETTINGS_QUERY, {
		// Others turn them too.
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const [edit] = useMutation(AI_RECEPTIONIST_SETTINGS_EDIT_MUTATION);
	const [hasFailed, setHasFailed] = useState(false);
	const [underWay, setUnderWay] = useState(0);
	/** How often each was turned: answers may come in another order. */
	const turns = useRef<Partial<Record<Field, number>>>({});

	async function change(field: Field, value: boolean) {
		const turn = (turns.current[field] ?? 0) + 1;
		turns.current[field] = turn;
		setHasFailed(false);
		setUnderWay((count) => count + 1);
		try {
			const answer = await edit({
				variables: { input: { [field]: value } },
				update(cache, { data: saved }) {
					const settings = saved?.aiReceptionistSettingsEdit?.settings;
					if (!settings || turn !== turns.current[field]) return;
					// Of the others this answer may know less than what stands here.
					cache.updateQuery({ query: AI_RECEPTIONIST_SETTINGS_QUERY }, (held) => ({
						aiReceptionistSettings: {
							...(held?.aiReceptionistSettings ?? settings),
							[field]: settings[field],
						},
					}));
				},
			});
			const errors = answer.data?.aiReceptionistSettingsEdit?.userErrors ?? [];
			if (errors.length)
				throw new Error(`AiReceptionistSettingsEdit userErrors: ${JSON.stringify(errors)}`);
		} catch (failure) {
			recordError(failure);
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
