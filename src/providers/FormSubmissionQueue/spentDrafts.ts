import { type Draft, generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { storage } from "@/utils/storage";
import type { QueuedSubmission } from "./types";

/** What the form's draft held is in the save by now. */
export function forgetSpentDraft({ owner, request, createdAt }: QueuedSubmission): void {
	const customId = `${request.variables.visitId}:${request.formId}`;
	const key = generateLocalCacheKey(LocalCacheKeys.JOB_FORM_EDIT, { ...owner, customId });
	const draft = storage.readObject<Draft>(key);
	if (draft && draft.timestamp <= createdAt) storage.remove(key);
}
