import { useCallback, useContext, useEffect, useRef } from "react";
import type { FieldValues } from "react-hook-form";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { SessionContext } from "@/providers/Session";
import { beginningsOf, beginWith, changesSince, type TessalineFormContextValue } from "@/tessaline";
import { LOCAL_CACHE_SAVE_CANCEL, LOCAL_CACHE_SAVE_SUCCESS, recordEvent } from "@/utils/analytics";
import { takeDefaults } from "@/utils/customFields";
import { useLatest } from "@/utils/useLatest";

type UseFormDraft = TessalineFormContextValue["useInternalFormLocalCache"];

/**
 * A cleared field holds undefined, which the phone's store leaves out: restored, the form would show
 * its default value again.
 */
const withCleared = (values: FieldValues, defaults: FieldValues = {}): FieldValues => {
	const cleared = Object.keys(defaults).filter(
		(name) => name in values && values[name] === undefined && defaults[name] !== undefined,
	);
	return { ...values, ...Object.fromEntries(cleared.map((name) => [name, null])) };
};

/** The office may have added fields since, or removed some: a draft gives answers, not the list of questions. */
const withQuestionsOfToday = (kept: FieldValues, { customFields }: FieldValues): FieldValues =>
	kept.customFields && customFields?.length
		? { ...kept, customFields: takeDefaults(kept.customFields, undefined, customFields) }
		: kept;

/** Forms of records that others change as well. */
const formsOfRecords: readonly string[] = [LocalCacheKeys.NOTE_EDIT];

/** Of such a record only what was changed is kept, with what stood in its place: the rest follows the service. */
interface RecordDraft {
	changes: FieldValues;
	before: FieldValues;
}

/** Keeps what is typed into a form on the phone, until it is saved or given up. */
export const useInternalFormLocalCache: UseFormDraft = (
	{ control, reset, subscribe, formState },
	localCacheKey = LocalCacheKeys.INVALID,
	{ id },
) => {
	const cache = useLocalCache(
		localCacheKey as LocalCacheKeys,
		{ id },
		formState.isSubmitSuccessful,
	);
	const latest = useLatest(cache);
	const latestForm = useLatest(formState);
	const isOfRecord = formsOfRecords.includes(localCacheKey);
	const isRestored = useRef(false);

	// Filled with a sample, an open form gives its draft up: the next one would begin with half of it.
	const lastKept = useRef(cache);
	useEffect(() => {
		if (localCacheKey === LocalCacheKeys.INVALID) lastKept.current.removeLocalCache();
		else lastKept.current = cache;
	}, [localCacheKey, cache]);

	// The cache itself changes when the form is saved, which is no time to bring the draft back.
	const { accountId, userId } = useContext(SessionContext).session ?? {};
	const draft = [localCacheKey, id, accountId, userId].flat().join(":");
	// biome-ignore lint/correctness/useExhaustiveDependencies: another draft is to be restored
	useEffect(() => {
		const kept = latest.current.applyFromLocalCache() as FieldValues | undefined;
		if (!kept) return;
		const { changes, before } = isOfRecord ? (kept as RecordDraft) : { changes: kept };
		const values = isOfRecord
			? { ...beginningsOf(control), ...changes }
			: withQuestionsOfToday(kept, beginningsOf(control));
		const hasFields = Object.keys(values).length > 0;
		isRestored.current = hasFields;
		reset(values, { keepDefaultValues: hasFields });
		// Somebody else may have changed it since, and nobody has seen that here.
		beginWith(control, before);
	}, [draft, reset]);

	const remove = useCallback((event: string) => {
		latest.current.removeLocalCache();
		if (isRestored.current) recordEvent({ name: event, sendToAmplitude: true });
	}, []);

	// The end of a save is told with the errors, and at once: the screen may be gone before it is
	// drawn again.
	useEffect(() => {
		let wasSaved = false;
		return subscribe({
			formState: { errors: true },
			callback: ({ isSubmitSuccessful = false }) => {
				if (isSubmitSuccessful && !wasSaved) {
					remove(LOCAL_CACHE_SAVE_SUCCESS);
					isRestored.current = false;
				}
				wasSaved = isSubmitSuccessful;
			},
		});
	}, [subscribe, remove]);

	return {
		setLocalCache: useCallback(
			(values) => {
				const defaults = latestForm.current.defaultValues;
				if (!isOfRecord) return latest.current.setLocalCache(withCleared(values, defaults));
				const beginnings = beginningsOf(control);
				const changes = withCleared(changesSince(beginnings, values), beginnings);
				const before = Object.keys(changes).map((name) => [name, beginnings[name]]);
				latest.current.setLocalCache({ changes, before: Object.fromEntries(before) });
			},
			[control, isOfRecord],
		),
		removeLocalCache: useCallback(() => remove(LOCAL_CACHE_SAVE_CANCEL), [remove]),
	};
};
