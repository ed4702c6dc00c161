import { useCallback, useEffect, useRef } from "react";
import type { FieldValues } from "react-hook-form";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { getDefaultValues, setDefaultValues, type TessalineFormContextValue } from "@/tessaline";
import { LOCAL_CACHE_SAVE_CANCEL, LOCAL_CACHE_SAVE_SUCCESS, recordEvent } from "@/utils/analytics";
import { useLatest } from "@/utils/useLatest";
import { createDraft, restoreDraft } from "./draftValues";

type UseFormDraft = TessalineFormContextValue["useInternalFormLocalCache"];
type Draft = ReturnType<typeof useLocalCache>;

/** A form that is filled with a sample loses its draft's key. The old draft is deleted, or the next form would show it. */
function useDeleteReplacedDraft(localCacheKey: string, cache: Draft): void {
	const lastDraftCache = useRef(cache);
	useEffect(() => {
		if (localCacheKey === LocalCacheKeys.INVALID) lastDraftCache.current.removeLocalCache();
		else lastDraftCache.current = cache;
	}, [localCacheKey, cache]);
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
	const cacheRef = useLatest(cache);
	const hasRestoredChanges = useRef(false);
	useDeleteReplacedDraft(localCacheKey, cache);

	// biome-ignore lint/correctness/useExhaustiveDependencies: `cache` also changes after a save, but its draft's key doesn't
	useEffect(() => {
		const storedValue = cacheRef.current.applyFromLocalCache() as object | undefined;
		if (!storedValue) return;
		const { values, before, hasChanges } = restoreDraft(storedValue, getDefaultValues(control));
		hasRestoredChanges.current = hasChanges;
		reset(values, { keepDefaultValues: true });
		// Restores the baseline, so that others' changes since then are noticed.
		setDefaultValues(control, before);
	}, [cache.storageKey, reset]);

	const removeDraft = useCallback((event: string) => {
		cacheRef.current.removeLocalCache();
		if (hasRestoredChanges.current) recordEvent({ name: event, sendToAmplitude: true });
	}, []);

	// Subscribes instead of using an effect on `formState`, since the screen may unmount before the next render.
	useEffect(() => {
		let wasSaved = false;
		return subscribe({
			formState: { errors: true },
			callback: ({ isSubmitSuccessful = false }) => {
				if (isSubmitSuccessful && !wasSaved) {
					removeDraft(LOCAL_CACHE_SAVE_SUCCESS);
					hasRestoredChanges.current = false;
				}
				wasSaved = isSubmitSuccessful;
			},
		});
	}, [subscribe, removeDraft]);

	const setLocalCache = useCallback(
		(values: FieldValues) => {
			cacheRef.current.setLocalCache(createDraft(values, getDefaultValues(control)));
		},
		[control],
	);
	const removeLocalCache = useCallback(() => removeDraft(LOCAL_CACHE_SAVE_CANCEL), [removeDraft]);
	return { setLocalCache, removeLocalCache };
};
