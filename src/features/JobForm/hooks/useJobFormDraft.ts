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
export type JobFormDraft = FormValues & { shown?: FormValues };

/**
 * The draft of a job form: only the answers that were changed on this phone. The others follow the service, so that a
 * draft never undoes a colleague's change.
 */
export const useJobFormDraft: TessalineFormContextValue["useInternalFormLocalCache"] = (
	{ control, reset },
	_key,
	{ id },
) => {
	const latestDraftRef = useLatest(useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id }));
	const uploads = useFileUploadManagerRef();
	const { recordJobFormDraftReopened } = useJobFormTracking();

	// In a layout effect: the form never shows without its draft.
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
	useLayoutEffect(() => {
		const draft = (latestDraftRef.current.applyFromLocalCache() ?? {}) as JobFormDraft;
		const { shown: shownAnswers = {}, ...changedAnswers } = draft;
		if (Object.keys(changedAnswers).length === 0) return;
		const answersWithDraft = applyChanges(getDefaultValues(control), changedAnswers);
		reset(answersWithDraft, { keepDefaultValues: true });
		// The baseline is what the user saw: a colleague may have answered since.
		setDefaultValues(control, applyChanges(getDefaultValues(control), shownAnswers));
		recordJobFormDraftReopened(getCurrentValues(control).formId, isDeviceOnline());
	}, []);

	const setLocalCache = useCallback(
		(values: FormValues) => {
			const initialAnswers = getDefaultValues(control);
			const changedAnswers = getChangedAnswers(values, initialAnswers);
			const names = Object.keys(changedAnswers).filter((name) => !name.startsWith("attachments:"));
			const shown = Object.fromEntries(names.map((name) => [name, initialAnswers[name] ?? null]));
			latestDraftRef.current.setLocalCache(
				names.length > 0 ? { ...changedAnswers, shown } : changedAnswers,
			);
		},
		[control],
	);

	/** The user leaves for good: photos that no save needs are removed too. */
	const removeLocalCache = useCallback(() => {
		latestDraftRef.current.removeLocalCache();
		const { uploadOriginFormId } = getCurrentValues(control);
		const { managedFiles } = uploads.getSnapshot().context;
		const unneededPhotos = managedFiles.filter(
			({ origin, isNeeded }) => origin?.formId === uploadOriginFormId && !isNeeded,
		);
		for (const { fileUpload } of unneededPhotos)
			uploads.send({ type: "REMOVE_FILE", uploadId: fileUpload.uuid });
	}, [control, uploads]);

	return { setLocalCache, removeLocalCache };
};
