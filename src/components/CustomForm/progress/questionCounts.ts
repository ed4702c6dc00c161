import type { AttachmentsAnswer, SubmissionItem } from "@/providers/FormSubmissionQueue";
import type { SignatureAnswer } from "@/providers/FormSubmissionQueue/initialAnswers";
import type { FormItemFields, FormSubmission } from "@/providers/FormSubmissionQueue/questions";
import { hasValidAttachments } from "./requiredQuestions";

const QUESTION_KINDS = [
	"checkbox",
	"text_input",
	"attachments",
	"dropdown",
	"datepicker",
	"signature",
	"number",
] as const;
type Kind = (typeof QUESTION_KINDS)[number];

interface CountedQuestion {
	/** Undefined for a type that isn't counted. */
	kind: Kind | undefined;
	isAnswered: boolean;
}

/** The number of questions and answers by type, for analytics. */
function countByKind(questions: readonly CountedQuestion[]): Record<string, number> {
	const counts = QUESTION_KINDS.flatMap((kind) => {
		const questionsOfKind = questions.filter((question) => question.kind === kind);
		return [
			[`${kind}_question_count`, questionsOfKind.length],
			[`${kind}_answer_count`, questionsOfKind.filter(({ isAnswered }) => isAnswered).length],
		];
	});
	return Object.fromEntries(counts);
}

const isNumber = (value: unknown) => typeof value === "number" && !Number.isNaN(value);

function classifyQuestion(item: FormItemFields): CountedQuestion {
	const { answer } = item;
	switch (item.__typename) {
		case "FormTextInput":
			return item.type === "checkbox"
				? { kind: "checkbox", isAnswered: answer !== null && answer !== undefined }
				: { kind: "text_input", isAnswered: Boolean(answer) };
		case "FormAttachmentsInput":
			return { kind: "attachments", isAnswered: Boolean(item.attachments?.nodes.length) };
		case "FormMultipleChoice":
			return { kind: "dropdown", isAnswered: Boolean(answer) };
		case "FormDateInput":
			return { kind: "datepicker", isAnswered: Boolean(item.dateAnswer) };
		case "FormSignatureInput":
			return { kind: "signature", isAnswered: Boolean(item.signature) };
		case "FormNumber":
			return { kind: "number", isAnswered: isNumber(item.numberAnswer) };
		default:
			return { kind: undefined, isAnswered: false };
	}
}

/** Counts the questions of a form that the service has stored. */
export function countSubmissionQuestions({ form }: FormSubmission): Record<string, number> {
	const sections = form?.sections?.nodes ?? [];
	const questions = sections.flatMap(({ items }) => items?.nodes ?? []);
	return countByKind(questions.map(classifyQuestion));
}

/** `field` is the answer's field in the mutation's input. */
function classifyAnswer(field: string, value: unknown): CountedQuestion {
	switch (field) {
		case "checkboxAnswer":
			return { kind: "checkbox", isAnswered: typeof value === "boolean" };
		case "textAnswer":
			return { kind: "text_input", isAnswered: Boolean(value) };
		case "numberAnswer":
			return { kind: "number", isAnswered: isNumber(value) };
		case "attachmentsAnswer": {
			const isAnswered = Boolean(value) && hasValidAttachments(value as AttachmentsAnswer);
			return { kind: "attachments", isAnswered };
		}
		case "dropdownAnswer":
			return { kind: "dropdown", isAnswered: Boolean(value) };
		case "dateAnswer":
			return { kind: "datepicker", isAnswered: Boolean(value) };
		case "signatureAnswer": {
			const { attachmentId, signatureData } = (value ?? {}) as SignatureAnswer;
			return { kind: "signature", isAnswered: Boolean(attachmentId || signatureData) };
		}
		default:
			return { kind: undefined, isAnswered: false };
	}
}

/** Counts the answers that are about to be sent. */
export function countSubmissionItems(items: readonly SubmissionItem[]): Record<string, number> {
	const answers = items.flatMap(({ answer }) => Object.entries(answer));
	return countByKind(answers.map(([field, value]) => classifyAnswer(field, value)));
}
