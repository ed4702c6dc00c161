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
	lastUpdatedBy: { id: string; name: { full: string } } | null;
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

function withWaiting(
	submissions: readonly Submission[],
	{ request, isOnlyInMemory, error }: QueuedSubmission,
) {
	const { submission: expected } = request.optimisticResponse.data;
	const held = submissions.find(({ formId }) => formId === request.formId);
	const next: Submission = {
		...held,
		...expected,
		id: held?.id ?? expected.id,
		form: { ...held?.form, ...expected.form },
		changes: { ...held?.changes, ...request.variables.values },
		isOnlyInMemory: isOnlyInMemory || held?.isOnlyInMemory,
		isRefused: error !== undefined,
	};
	return held ? submissions.map((one) => (one === held ? next : one)) : [...submissions, next];
}

/**
 * The visit with the forms that were saved on this phone but aren't sent yet. They are merged here and not written
 * into the cache, where a refetch would overwrite them.
 */
export function useVisitWithWaitingForms<Visit extends VisitWithForms>(visit: Visit): Visit {
	const { queuedSubmissions } = useFormSubmissionQueue();
	return useMemo(() => {
		const waiting = queuedSubmissions.filter(
			({ request }) => request.variables.visitId === visit.id,
		);
		if (waiting.length === 0) return visit;
		const nodes = waiting.reduce(withWaiting, visit.jobFormSubmissions?.nodes ?? []);
		return { ...visit, jobFormSubmissions: { ...visit.jobFormSubmissions, nodes } };
	}, [visit, queuedSubmissions]);
}
