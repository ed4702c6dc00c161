import { type Draft, generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { storage } from "@/utils/storage";
import type { QueuedSubmission } from "./types";

export function getDraftKey({ owner, request }: QueuedSubmission): string {
	const customId = `${request.variables.visitId}:${request.formId}`;
	return generateLocalCacheKey(LocalCacheKeys.JOB_FORM_EDIT, { ...owner, customId });
}

/** Removes the form's draft if this save contains it. */
export function deleteSavedDraft(submission: QueuedSubmission): void {
	const key = getDraftKey(submission);
	const draft = storage.readObject<Draft>(key);
	if (draft && draft.timestamp <= submission.createdAt) storage.remove(key);
}
