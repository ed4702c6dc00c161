import type { AttachmentsAnswer, SubmissionItem } from "@/providers/FormSubmissionQueue";
import type { SignatureAnswer } from "@/providers/FormSubmissionQueue/firstAnswers";
import type { FormItemFields, FormSubmission } from "@/providers/FormSubmissionQueue/questions";
import { hasValidAttachments } from "./progress";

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
type CountedQuestion = { kind: Kind | undefined; isAnswered: boolean };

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

export const countSubmissionQuestions = ({ form }: FormSubmission) =>
	countByKind(
		(form?.sections?.nodes ?? []).flatMap(({ items }) => items?.nodes ?? []).map(classifyQuestion),
	);

const answerRules: Record<string, [kind: Kind, isAnswered: (value: unknown) => boolean]> = {
	checkboxAnswer: ["checkbox", (value) => typeof value === "boolean"],
	textAnswer: ["text_input", Boolean],
	numberAnswer: ["number", isNumber],
	attachmentsAnswer: [
		"attachments",
		(value) => Boolean(value) && hasValidAttachments(value as AttachmentsAnswer),
	],
	dropdownAnswer: ["dropdown", Boolean],
	dateAnswer: ["datepicker", Boolean],
	signatureAnswer: [
		"signature",
		(value) => {
			const { attachmentId, signatureData } = (value ?? {}) as SignatureAnswer;
			return Boolean(attachmentId || signatureData);
		},
	],
};

export const countSubmissionItems = (items: readonly SubmissionItem[]) =>
	countByKind(
		items
			.flatMap(({ answer }) => Object.entries(answer))
			.map(([field, value]) => {
				const [kind, isAnswered] = answerRules[field] ?? [];
				return { kind, isAnswered: Boolean(isAnswered?.(value)) };
			}),
	);
