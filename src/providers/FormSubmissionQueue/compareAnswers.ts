import { type AddedAttachment, type AttachmentsAnswer, type FormValues, idOf } from "./answers";
import { answersOf, isSameAnswer, questionsOf } from "./changes";
import { inputName, type SignatureAnswer } from "./firstAnswers";
import type { ChangedAnswer, FormAttempt, SavedSubmission, SubmissionRequest } from "./types";

interface Comparison {
	/** Names of the answers that the service lacks. */
	missing: string[];
	/** Those of them that somebody else has changed since this phone showed them. */
	changed: ChangedAnswer[];
}

/** Whether the service has the photos that were added, and has lost those that were removed. */
function hasPhotos(value: unknown, now: unknown, uploaded: readonly AddedAttachment[]): boolean {
	const {
		attachmentsToAdd = [],
		attachmentsToRemove = [],
		keysToRemove = [],
	} = (value ?? {}) as AttachmentsAnswer;
	const stored = (now as AttachmentsAnswer | undefined)?.existingAttachments ?? [];
	const keyOf = (photo: AddedAttachment) =>
		uploaded.find(({ uuid }) => uuid === photo.uuid)?.key ?? photo.key;
	return (
		attachmentsToAdd.every((photo) => stored.some(({ file }) => file.key === keyOf(photo))) &&
		attachmentsToRemove.map(idOf).every((id) => !stored.some((photo) => photo.id === id)) &&
		!stored.some(({ file }) => keysToRemove.includes(file.key ?? ""))
	);
}

/**
 * Holds the answers of a save against what the service has by now. `attempt` is the last one that got no
 * answer: what it sent may have arrived, and been changed again by somebody who had seen it.
 */
export function compareAnswers(
	{ values, shown = {} }: Pick<SubmissionRequest["variables"], "values" | "shown">,
	stored: SavedSubmission,
	attempt: FormAttempt | undefined,
	uploaded: readonly AddedAttachment[],
): Comparison {
	const now: FormValues = answersOf(stored.form);
	const isKind = (kind: string, name: string) => name.startsWith(`${kind}:`);
	const wasSent = (name: string) =>
		attempt !== undefined &&
		name in attempt.values &&
		isSameAnswer(name, attempt.values[name], values[name]);
	const isThere = (name: string): boolean => {
		if (isKind("attachments", name)) return hasPhotos(values[name], now[name], uploaded);
		if (isKind("signature", name) && wasSent(name)) {
			const { attachmentId } = (now[name] ?? {}) as SignatureAnswer;
			// The drawing that was sent has an id of the service's by now.
			if (attachmentId) return attachmentId !== (shown[name] as SignatureAnswer)?.attachmentId;
		}
		return isSameAnswer(name, now[name], values[name]);
	};
	const hasNews = attempt !== undefined && attempt.updatedAt !== stored.updatedAt;
	const isChanged = (name: string): boolean => {
		if (hasNews && wasSent(name)) return true;
		if (isKind("attachments", name) || !(name in shown)) return false;
		const isOwn = attempt !== undefined && isSameAnswer(name, now[name], attempt.values[name]);
		return !isOwn && !isSameAnswer(name, now[name], shown[name]);
	};

	const missing = Object.keys(values).filter((name) => name in now && !isThere(name));
	const questions = questionsOf(stored.form);
	return {
		missing,
		changed: missing.filter(isChanged).map((name) => ({
			name,
			question: questions.find(({ type, key }) => inputName(type, key) === name)?.label ?? "",
			theirs: now[name] ?? null,
			by: stored.lastUpdatedBy?.name.full,
		})),
	};
}
