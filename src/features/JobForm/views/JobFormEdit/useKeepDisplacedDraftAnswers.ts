import { splitAnswers } from "@/components/CustomForm";
import {
	type FormValues,
	type SavedSubmission,
	type SubmissionRequest,
	useFormSubmissionQueue,
} from "@/providers/FormSubmissionQueue";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { useOnMount } from "@/tessaline";
import type { JobFormDraft } from "../../hooks/useJobFormDraft";

/** As the form opens, moves answers out of its draft whose questions the office has removed since. A note keeps them. */
export function useKeepDisplacedDraftAnswers(
	draftId: string[],
	form: SavedSubmission["form"],
	buildRequest: (displacedAnswers: FormValues) => SubmissionRequest,
): void {
	const draft = useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id: draftId });
	const { keepDisplacedAnswers } = useFormSubmissionQueue();
	useOnMount(() => {
		const storedDraft = (draft.applyFromLocalCache() ?? {}) as JobFormDraft;
		const { shown, ...changedAnswers } = storedDraft;
		const { placedAnswers, displacedAnswers } = splitAnswers(changedAnswers, form);
		if (Object.keys(displacedAnswers).length === 0) return;
		void keepDisplacedAnswers(buildRequest(displacedAnswers)).then(() =>
			draft.setLocalCache(shown === undefined ? placedAnswers : { ...placedAnswers, shown }),
		);
	});
}
