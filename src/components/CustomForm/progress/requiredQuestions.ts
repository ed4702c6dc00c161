import type { AttachmentsAnswer, FormValues } from "@/providers/FormSubmissionQueue";
import {
	getQuestionType,
	inputName,
	type SignatureAnswer,
} from "@/providers/FormSubmissionQueue/initialAnswers";
import type { CustomFormFields, FormSubmission } from "@/providers/FormSubmissionQueue/questions";

export enum ProgressStatus {
	NO_REQUIRED_QUESTIONS = "NO_REQUIRED_QUESTIONS",
	INCOMPLETE = "INCOMPLETE",
	COMPLETE = "COMPLETE",
}

export function progressStatus(requiredCount: number, answeredCount: number): ProgressStatus {
	if (!requiredCount) return ProgressStatus.NO_REQUIRED_QUESTIONS;
	return answeredCount < requiredCount ? ProgressStatus.INCOMPLETE : ProgressStatus.COMPLETE;
}

/** The form's field names for its required questions. */
export function requiredQuestionKeys(
	form?: CustomFormFields | null,
	submission?: FormSubmission | null,
): string[] {
	const displayedForm = submission ? submission.form : form;
	const sections = displayedForm?.sections?.nodes ?? [];
	const questions = sections.flatMap(({ items }) => items?.nodes ?? []);
	const requiredQuestions = questions.filter(({ isRequired }) => isRequired);
	return requiredQuestions.map(({ type, key }) => inputName(type, key));
}

type CountedAttachments = AttachmentsAnswer & { existingAttachmentIds?: readonly string[] };

/** Whether any photo remains with this answer. */
export function hasValidAttachments({
	attachmentsToAdd = [],
	attachmentsToRemove = [],
	existingAttachments = [],
	existingAttachmentIds = [],
}: CountedAttachments): boolean {
	const existingCount = existingAttachmentIds.length || existingAttachments.length;
	if (!existingCount) return attachmentsToAdd.length > 0;
	return existingCount - attachmentsToRemove.length + attachmentsToAdd.length > 0;
}

export function isAnswered(name: string, value: unknown): boolean {
	if (value === undefined || value === null || value === "" || value === false) return false;
	if (Array.isArray(value)) return value.length > 0;
	const questionType = getQuestionType(name);
	if (questionType === "attachments") return hasValidAttachments(value as CountedAttachments);
	if (questionType !== "signature") return true;
	const { signatureData, attachmentId } = value as SignatureAnswer;
	return Boolean(signatureData || attachmentId);
}

/** The required questions that have an answer. */
export function countAnsweredRequiredQuestions(
	values: FormValues,
	requiredKeys: readonly string[],
	matchesTypeOnly = false,
): string[] {
	const countedNames = new Set(matchesTypeOnly ? requiredKeys.map(getQuestionType) : requiredKeys);
	return Object.keys(values).filter(
		(name) =>
			name !== "formId" &&
			name !== "submissionId" &&
			countedNames.has(matchesTypeOnly ? getQuestionType(name) : name) &&
			isAnswered(name, values[name]),
	);
}
