import type { AttachmentsAnswer, SubmissionItem } from "@/providers/FormSubmissionQueue";
import type { SignatureAnswer } from "@/providers/FormSubmissionQueue/firstAnswers";
import type { FormItemFields, FormSubmission } from "@/providers/FormSubmissionQueue/questions";
import { hasValidAttachments } from "./progress";

const kinds = [
	"checkbox",
	"text_input",
	"attachments",
	"dropdown",
	"datepicker",
	"signature",
	"number",
] as const;
type Kind = (typeof kinds)[number];
type Counted = { kind: Kind | undefined; isAnswered: boolean };

/** The number of questions and answers by type, for analytics. */
function count(questions: readonly Counted[]): Record<string, number> {
	const counts = kinds.flatMap((kind) => {
		const ofKind = questions.filter((question) => question.kind === kind);
		return [
			[`${kind}_question_count`, ofKind.length],
			[`${kind}_answer_count`, ofKind.filter(({ isAnswered }) => isAnswered).length],
		];
	});
	return Object.fromEntries(counts);
}

const isNumber = (value: unknown) => typeof value === "number" && !Number.isNaN(value);

function ofQuestion(item: FormItemFields): Counted {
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

export const countsOfSubmission = ({ form }: FormSubmission) =>
	count((form?.sections?.nodes ?? []).flatMap(({ items }) => items?.nodes ?? []).map(ofQuestion));

const ofAnswer: Record<string, [kind: Kind, isAnswered: (value: unknown) => boolean]> = {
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

export const countsOfItems = (items: readonly SubmissionItem[]) =>
	count(
		items
			.flatMap(({ answer }) => Object.entries(answer))
			.map(([field, value]) => {
				const [kind, isAnswered] = ofAnswer[field] ?? [];
				return { kind, isAnswered: Boolean(isAnswered?.(value)) };
			}),
	);
