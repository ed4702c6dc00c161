import type { FileUploadManager } from "@/providers/FileUpload/uploadManager";
import { withRemovedPhotos } from "./photos";
import type { QueuedSubmission, SubmissionRequest } from "./types";

type Variables = SubmissionRequest["variables"];

/** Merges saves of one form, given oldest first: the newest answers, and what the form showed at first. */
export const mergeVariables = (saves: readonly Variables[]): Variables => ({
	...(saves.at(-1) as Variables),
	values: Object.assign({}, ...saves.map(({ values }) => values)),
	shown: Object.assign({}, ...saves.toReversed().map(({ shown }) => shown)),
	labels: Object.assign({}, ...saves.map(({ labels }) => labels)),
});

interface EarlierSaves {
	replacedSaves: readonly QueuedSubmission[];
	/** The replaced saves, and the one that is being sent. That may have uploaded photos that were removed since. */
	earlierSaves: readonly QueuedSubmission[];
	uploads: FileUploadManager;
}

/** Adds the answers of the saves that the new one replaces: the form already contained them. */
export function mergeWithEarlierSaves(
	newSave: QueuedSubmission,
	{ replacedSaves, earlierSaves, uploads }: EarlierSaves,
): QueuedSubmission {
	const replacedVariables = replacedSaves.map(({ request }) => request.variables);
	const mergedVariables = mergeVariables([...replacedVariables, newSave.request.variables]);
	const earlierAnswers = earlierSaves.flatMap(({ request, attempt }) => [
		request.variables.values,
		attempt?.values ?? {},
	]);
	const values = withRemovedPhotos(mergedVariables.values, earlierAnswers, uploads);
	return {
		...newSave,
		request: { ...newSave.request, variables: { ...mergedVariables, values } },
		attempt: replacedSaves.findLast(({ attempt }) => attempt)?.attempt,
	};
}
