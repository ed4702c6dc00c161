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
 * A cleared field is undefined, which JSON leaves out. It is stored as null, or the restored form would show the
 * default value again.
 */
const withCleared = (values: FieldValues, defaults: FieldValues = {}): FieldValues => {
	const cleared = Object.keys(defaults).filter(
		(name) => name in values && values[name] === undefined && defaults[name] !== undefined,
	);
	return { ...values, ...Object.fromEntries(cleared.map((name) => [name, null])) };
};

/** The business may have added or removed custom fields since. A draft provides only their values. */
const withQuestionsOfToday = (kept: FieldValues, { customFields }: FieldValues): FieldValues =>
	kept.customFields && customFields?.length
		? { ...kept, customFields: takeDefaults(kept.customFields, undefined, customFields) }
		: kept;

/** Forms of records that other users edit as well. */
const formsOfRecords: readonly string[] = [LocalCacheKeys.NOTE_EDIT];

/** The draft of such a record: only the changes and the values before them. The service provides the rest. */
interface RecordDraft {
	changes: FieldValues;
	before: FieldValues;
}

/** Stores a form's input on the phone until it is saved or discarded. */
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

	// A form filled with a sample has no draft. The old one is deleted, or the next form would show it.
	const lastKept = useRef(cache);
	useEffect(() => {
		if (localCacheKey === LocalCacheKeys.INVALID) lastKept.current.removeLocalCache();
		else lastKept.current = cache;
	}, [localCacheKey, cache]);

	// Depends on the draft's key and not on `cache`, which also changes after a save.
	const { accountId, userId } = useContext(SessionContext).session ?? {};
	const draft = [localCacheKey, id, accountId, userId].flat().join(":");
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when the draft's key changes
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
		// Restores the baseline, so that others' changes since then are noticed.
		beginWith(control, before);
	}, [draft, reset]);

	const remove = useCallback((event: string) => {
		latest.current.removeLocalCache();
		if (isRestored.current) recordEvent({ name: event, sendToAmplitude: true });
	}, []);

	// Subscribes instead of using an effect on `formState`, since the screen may unmount before the next render.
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
