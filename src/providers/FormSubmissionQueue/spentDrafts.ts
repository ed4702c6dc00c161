import { type Draft, generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { storage } from "@/utils/storage";
import type { QueuedSubmission } from "./types";

/** Removes the form's draft if this save contains it. */
export function forgetSpentDraft({ owner, request, createdAt }: QueuedSubmission): void {
	const customId = `${request.variables.visitId}:${request.formId}`;
	const key = generateLocalCacheKey(LocalCacheKeys.JOB_FORM_EDIT, { ...owner, customId });
	const draft = storage.readObject<Draft>(key);
	if (draft && draft.timestamp <= createdAt) storage.remove(key);
}
