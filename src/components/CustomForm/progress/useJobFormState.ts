import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { LocalCacheKeys, useLocalCache, useLocalCacheContext } from "@/providers/LocalCache";
import { useLatest } from "@/utils/useLatest";
import type { FormValues } from "../model/submissionItems";
import type { CustomFormFields, FormSubmission } from "../model/types";
import { countAnsweredRequiredQuestions, requiredQuestionKeys } from "./progress";

export enum JobFormStateEnum {
	NOT_FILLED = "not_filled",
	/** Answers that only this phone has. */
	HAS_CACHED_DATA = "has_cached_data",
	SUBMITTED = "submitted",
}

/** One form of a visit, as its card lists it. */
export interface JobFormSummary {
	id: string;
	name: string;
	totalRequiredFields: number;
	hasSubmission: boolean;
	unansweredRequiredFields?: number | null;
	lastUpdatedAt?: string | null;
	lastUpdatedBy?: string | null;
}

interface VisitWithForms {
	id: string;
	jobForms?: { nodes: readonly (CustomFormFields & { id: string })[] } | null;
	jobFormSubmissions?: { nodes: readonly (FormSubmission & { formId: string })[] } | null;
}

export const useAsyncJobFormSubmissionsSplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.AsyncJobFormSubmissions);

/** The draft of a form, read whenever its screen comes to the front. */
export function useReadFormCacheAnsweredRequiredFields(
	customId: string,
	requiredKeys: readonly string[],
) {
	const { isDeleteInProgress } = useLocalCacheContext();
	const cache = useLatest(useLocalCache(LocalCacheKeys.JOB_FORM_EDIT, { id: customId }));
	const read = () =>
		isDeleteInProgress
			? undefined
			: (cache.current.applyFromLocalCache() as FormValues | undefined);
	const [draft, setDraft] = useState(read);
	useFocusEffect(
		// biome-ignore lint/correctness/useExhaustiveDependencies: also when a deletion begins or ends
		useCallback(() => setDraft(read), [isDeleteInProgress, customId]),
	);
	const held = isDeleteInProgress ? undefined : draft;
	return {
		cachedAnsweredRequiredFields: held
			? countAnsweredRequiredQuestions(held, requiredKeys).length
			: 0,
		hasCachedData: held !== undefined,
	};
}

/** How far one form of a visit is. */
export function useJobFormState(summary: JobFormSummary, visit: VisitWithForms) {
	const { id, totalRequiredFields, unansweredRequiredFields, hasSubmission } = summary;
	const form = visit.jobForms?.nodes.find((one) => one.id === id);
	const submission = visit.jobFormSubmissions?.nodes.find(({ formId }) => formId === id);
	const { cachedAnsweredRequiredFields, hasCachedData } = useReadFormCacheAnsweredRequiredFields(
		`${visit.id}:${id}`,
		requiredQuestionKeys(form, submission),
	);

	const formHasRequiredFields = totalRequiredFields > 0;
	const unanswered = hasSubmission ? (unansweredRequiredFields ?? 0) : 0;
	const answered = hasCachedData ? cachedAnsweredRequiredFields : totalRequiredFields - unanswered;
	const savedState =
		hasSubmission && summary.lastUpdatedAt
			? JobFormStateEnum.SUBMITTED
			: JobFormStateEnum.NOT_FILLED;
	return {
		answeredRequiredFields: formHasRequiredFields ? answered : 0,
		hasCachedData,
		formHasRequiredFields,
		JobFormState: hasCachedData ? JobFormStateEnum.HAS_CACHED_DATA : savedState,
		form: hasCachedData ? { ...summary, lastUpdatedAt: undefined, hasSubmission: true } : summary,
	};
}
