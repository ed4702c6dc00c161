import { useCallback, useLayoutEffect } from "react";
import { applyChanges, getChangedAnswers, useJobFormTracking } from "@/components/CustomForm";
import { useFileUploadManagerRef } from "@/providers/FileUpload";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import {
	getCurrentValues,
	getDefaultValues,
	setDefaultValues,
	type TessalineFormContextValue,
} from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/** The changed answers, and in `shown` what the form had before. */
type Draft = FormValues & { shown?: FormValues };

/**
 * The draft of a job form: only the answers that were changed on this phone. The others follow the service, so that a
 * draft never undoes a colleague's change.
 */
export const useJobFormDraft: TessalineFormContextValue["useInternalFormLocalCache"] = (
	{ control, reset },
	_,
	{ id },
) => {
	const draft = useLatest(useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id }));
	const uploads = useFileUploadManagerRef();
	const { recordJobFormDraftReopened } = useJobFormTracking();

	// In a layout effect: the form never shows without its draft.
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
	useLayoutEffect(() => {
		const { shown = {}, ...changes } = (draft.current.applyFromLocalCache() ?? {}) as Draft;
		if (Object.keys(changes).length === 0) return;
		reset(applyChanges(getDefaultValues(control), changes), { keepDefaultValues: true });
		// The baseline is what the user saw: a colleague may have answered since.
		setDefaultValues(control, applyChanges(getDefaultValues(control), shown));
		recordJobFormDraftReopened(getCurrentValues(control).formId, isDeviceOnline());
	}, []);

	return {
		setLocalCache: useCallback(
			(values) => {
				const changes = getChangedAnswers(values, getDefaultValues(control));
				const names = Object.keys(changes).filter((name) => !name.startsWith("attachments:"));
				const shown = names.map((name) => [name, getDefaultValues(control)[name] ?? null]);
				draft.current.setLocalCache({
					...changes,
					...(shown.length > 0 && { shown: Object.fromEntries(shown) }),
				});
			},
			[control],
		),
		/** The user leaves for good: photos that no save needs are removed too. */
		removeLocalCache: useCallback(() => {
			draft.current.removeLocalCache();
			const { managedFiles } = uploads.getSnapshot().context;
			for (const { fileUpload, origin, isNeeded } of managedFiles)
				if (origin?.formId === getCurrentValues(control).uploadOriginFormId && !isNeeded)
					uploads.send({ type: "REMOVE_FILE", uploadId: fileUpload.uuid });
		}, [control, uploads]),
	};
};
