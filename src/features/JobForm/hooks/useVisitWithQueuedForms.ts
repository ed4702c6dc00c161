import { useMemo } from "react";
import type { CustomFormFields } from "@/components/CustomForm";
import {
	type FormValues,
	type QueuedSubmission,
	useFormSubmissionQueue,
} from "@/providers/FormSubmissionQueue";

interface Submission {
	id: string;
	formId: string;
	unansweredRequiredFieldsCount: number;
	updatedAt: string;
	lastUpdatedBy: { name: { full: string } } | null;
	form: CustomFormFields & { id: string; name: string };
	/** Answers that aren't sent yet. */
	changes?: FormValues;
	/** The phone was full, so the answers aren't stored either. */
	isOnlyInMemory?: boolean;
	/** The service has refused the answers. */
	isRefused?: boolean;
}

/** The parts of a visit that its forms need. */
export interface VisitWithForms {
	id: string;
	jobForms?: {
		nodes: readonly (CustomFormFields & {
			id: string;
			name: string;
			requiredFieldsCount: number;
		})[];
	};
	jobFormSubmissions?: { nodes: readonly Submission[] };
}

/** Adds the answers of a queued form to the visit's submissions. */
function addQueuedAnswers(
	submissions: readonly Submission[],
	{ request, isOnlyInMemory, error }: QueuedSubmission,
): readonly Submission[] {
	const queuedSubmission = request.optimisticResponse.data.submission;
	const earlierSubmission = submissions.find(({ formId }) => formId === request.formId);
	const submission: Submission = {
		...earlierSubmission,
		...queuedSubmission,
		id: earlierSubmission?.id ?? queuedSubmission.id,
		form: { ...earlierSubmission?.form, ...queuedSubmission.form },
		changes: { ...earlierSubmission?.changes, ...request.variables.values },
		isOnlyInMemory: isOnlyInMemory || earlierSubmission?.isOnlyInMemory,
		isRefused: error !== undefined,
	};
	if (!earlierSubmission) return [...submissions, submission];
	return submissions.map((other) => (other === earlierSubmission ? submission : other));
}

/**
 * The visit with the forms that were saved on this phone but aren't sent yet. They are merged here and not written
 * into the cache, where a refetch would overwrite them.
 */
export function useVisitWithQueuedForms<Visit extends VisitWithForms>(visit: Visit): Visit {
	const { queuedSubmissions } = useFormSubmissionQueue();
	return useMemo(() => {
		const submissionsOfVisit = queuedSubmissions.filter(
			({ request }) => request.variables.visitId === visit.id,
		);
		if (submissionsOfVisit.length === 0) return visit;
		const savedSubmissions = visit.jobFormSubmissions?.nodes ?? [];
		const nodes = submissionsOfVisit.reduce(addQueuedAnswers, savedSubmissions);
		return { ...visit, jobFormSubmissions: { ...visit.jobFormSubmissions, nodes } };
	}, [visit, queuedSubmissions]);
}
