import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useMemo, useState } from "react";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import { applyChanges } from "@/providers/FormSubmissionQueue/mergeAnswers";
import type { CustomFormFields, FormSubmission } from "@/providers/FormSubmissionQueue/questions";
import { getAnswers } from "@/providers/FormSubmissionQueue/readForm";
import { LocalCacheKeys, useLocalCache, useLocalCacheContext } from "@/providers/LocalCache";
import { useLatest } from "@/utils/useLatest";
import { countAnsweredRequiredQuestions, requiredQuestionKeys } from "./requiredQuestions";

export enum JobFormStateEnum {
	NOT_FILLED = "not_filled",
	/** Some answers exist only on this phone. */
	HAS_CACHED_DATA = "has_cached_data",
	SUBMITTED = "submitted",
}

interface JobForm extends CustomFormFields {
	id: string;
	requiredFieldsCount: number;
}

interface JobFormSubmission extends FormSubmission {
	unansweredRequiredFieldsCount: number;
	/** Answers that the service doesn't have yet. */
	changes?: FormValues;
}

export const useAsyncJobFormSubmissionsSplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.AsyncJobFormSubmissions);

/** The changed answers in a form's draft, read whenever the screen is focused. */
function useDraft(draftId: string): FormValues | undefined {
	const { isDeleteInProgress } = useLocalCacheContext();
	const latestCache = useLatest(useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id: draftId }));
	const readDraft = () => {
		if (isDeleteInProgress) return undefined;
		return latestCache.current.applyFromLocalCache() as FormValues | undefined;
	};
	const [draft, setDraft] = useState(readDraft);
	useFocusEffect(
		// biome-ignore lint/correctness/useExhaustiveDependencies: also when a deletion begins or ends
		useCallback(() => setDraft(readDraft), [isDeleteInProgress, draftId]),
	);
	// The user has undone all changes.
	const isEmpty = Object.keys(draft ?? {}).length === 0;
	return isDeleteInProgress || isEmpty ? undefined : draft;
}

/** The progress of one form of a visit, including answers that exist only on this phone. */
export function useJobFormState(
	visitId: string,
	form: JobForm,
	submission: JobFormSubmission | undefined,
) {
	const draft = useDraft(`${visitId}:${form.id}`);
	const savedState = submission ? JobFormStateEnum.SUBMITTED : JobFormStateEnum.NOT_FILLED;
	const JobFormState = draft ? JobFormStateEnum.HAS_CACHED_DATA : savedState;

	const formWithQuestions = submission?.form?.sections ? submission.form : form;
	const changes = submission?.changes;
	const counts = useMemo(() => {
		if (!formWithQuestions.sections) return undefined;
		const requiredKeys = requiredQuestionKeys(formWithQuestions);
		const sentAnswers = applyChanges(getAnswers(formWithQuestions), changes ?? {});
		const answers = applyChanges(sentAnswers, draft ?? {});
		return {
			totalRequiredFields: requiredKeys.length,
			answeredRequiredFields: countAnsweredRequiredQuestions(answers, requiredKeys).length,
		};
	}, [formWithQuestions, changes, draft]);
	if (counts) return { JobFormState, ...counts };
	// The questions weren't prefetched.
	const requiredCount = form.requiredFieldsCount;
	return {
		JobFormState,
		totalRequiredFields: requiredCount,
		answeredRequiredFields:
			requiredCount - (submission?.unansweredRequiredFieldsCount ?? requiredCount),
	};
}
