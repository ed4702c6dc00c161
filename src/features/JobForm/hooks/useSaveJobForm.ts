import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useAsyncJobFormSubmissionsSplit } from "@/components/CustomForm";
import { updateCacheAfterFormSave } from "@/graphql/cache";
import { useFileUploadManagerRef } from "@/providers/FileUpload";
import {
	photosOf,
	readRefusal,
	refusalOf,
	type SubmissionOutcome,
	type SubmissionRequest,
	sendForm,
	useFormSubmissionQueue,
} from "@/providers/FormSubmissionQueue";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";

/** Saves a form through the queue, or at once where the business doesn't have that. */
export function useSaveJobForm(draftId: string[]) {
	const client = useApolloClient();
	const uploads = useFileUploadManagerRef();
	const isQueued = useAsyncJobFormSubmissionsSplit();
	const { submitWithQueue } = useFormSubmissionQueue();
	const { removeLocalCache } = useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id: draftId });
	const mayHaveArrived = useRef(false);

	async function saveAtOnce({ variables }: SubmissionRequest): Promise<SubmissionOutcome> {
		try {
			const submission = await sendForm({
				client,
				uploads,
				variables,
				mayHaveArrived: mayHaveArrived.current,
			});
			mayHaveArrived.current = false;
			updateCacheAfterFormSave(client.cache, variables.visitId, submission);
			removeLocalCache();
			for (const { uuid } of photosOf(variables.values))
				uploads.send({ type: "REMOVE_FILE", uploadId: uuid });
			return { submission };
		} catch (error) {
			const reasons = readRefusal(error);
			mayHaveArrived.current = !reasons;
			throw refusalOf(reasons ?? []);
		}
	}
	return (request: SubmissionRequest, patience?: number) =>
		isQueued ? submitWithQueue(request, patience) : saveAtOnce(request);
}
