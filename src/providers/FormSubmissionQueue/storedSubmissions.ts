import { type FileUploadManager, isUploadOnlyInMemory } from "@/providers/FileUpload/uploadManager";
import { getPhotos } from "./photos";
import { deleteSavedDraft } from "./savedDrafts";
import type { SubmissionList } from "./submissionList";
import { removeQueuedSubmission, saveQueuedSubmission } from "./submissionStorage";
import type { QueuedSubmission, SubmissionRequest } from "./types";

interface Options {
	list: SubmissionList;
	uploads: FileUploadManager;
	/** A save is stored that the phone had no space for before. */
	onSpaceFound: () => void;
}

/**
 * Changes the queue's list together with the records on the phone.
 *
 * | variable          | set by                 | cleared by                     | always holds                       |
 * | ----------------- | ---------------------- | ------------------------------ | ---------------------------------- |
 * | `unsavedIds`      | a full phone           | the next successful save       | the previous save is still stored  |
 * | `olderIds`        | a newer save of a form | the newer save is stored, sent | the older answers are still stored |
 */
export function createStoredSubmissions({ list, uploads, onSpaceFound }: Options) {
	const unsavedIds = new Set<string>();
	/** The ids of earlier saves of the same form, by the id of the newest one. */
	const olderIds = new Map<string, readonly string[]>();

	const find = (id: string) => list.get().find((submission) => submission.id === id);
	const getIdWithOlderOnes = (id: string) => [id, ...(olderIds.get(id) ?? [])];

	function deleteOlderSaves(submission: QueuedSubmission): void {
		deleteSavedDraft(submission);
		for (const id of olderIds.get(submission.id) ?? []) void removeQueuedSubmission(id);
		olderIds.delete(submission.id);
	}

	async function saveToPhone(submission: QueuedSubmission): Promise<void> {
		const isSaved = await saveQueuedSubmission(submission);
		if (!isSaved) return;
		if (olderIds.has(submission.id)) deleteOlderSaves(submission);
		// A phone that was full may have space by now.
		if (unsavedIds.delete(submission.id)) onSpaceFound();
	}

	return {
		find,
		saveToPhone,
		deleteOlderSaves,

		/** The saves of the same form that the service doesn't have yet. */
		findSavesOfForm({ formId, variables }: SubmissionRequest): QueuedSubmission[] {
			const isOfForm = ({ request }: QueuedSubmission) =>
				request.formId === formId && request.variables.visitId === variables.visitId;
			return list.get().filter((save) => save.status !== "displaced" && isOfForm(save));
		},

		/** Resolves when the change is stored, or if there is no space. */
		async update(id: string, changes: Partial<QueuedSubmission>): Promise<void> {
			const updatedAt = new Date().toISOString();
			list.set(
				list
					.get()
					.map((submission) =>
						submission.id === id ? { ...submission, ...changes, updatedAt } : submission,
					),
			);
			const submission = find(id);
			if (submission) await saveToPhone(submission);
		},

		removeFromList(id: string): void {
			list.set(list.get().filter((submission) => submission.id !== id));
		},

		/** Removes the photos first. If the app ends in between, the stored save tells the next start to remove the rest. */
		deleteWithPhotos({ id, request }: QueuedSubmission): Promise<unknown> {
			for (const { uuid } of getPhotos(request.variables.values))
				uploads.send({ type: "REMOVE_FILE", uploadId: uuid });
			return Promise.all(getIdWithOlderOnes(id).map(removeQueuedSubmission));
		},

		/** Keeps the records of older saves of the same form, until the new one is stored or sent. */
		addOlderSaves(id: string, olderSaveIds: readonly string[]): void {
			const newOlderIds = olderSaveIds.flatMap(getIdWithOlderOnes);
			olderIds.set(id, [...(olderIds.get(id) ?? []), ...newOlderIds]);
		},

		markUnsaved(id: string): void {
			unsavedIds.add(id);
		},

		/** Whether parts of the save would be lost if the app ended now. */
		isOnlyInMemory({ id, request }: QueuedSubmission): boolean {
			if (unsavedIds.has(id)) return true;
			const photos = getPhotos(request.variables.values);
			return photos.some(({ uuid }) => isUploadOnlyInMemory(uploads, uuid));
		},
	};
}

export type StoredSubmissions = ReturnType<typeof createStoredSubmissions>;
