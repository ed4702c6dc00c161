import { randomUUID } from "node:crypto";
import { format } from "date-fns";
import { inTimeZoneOf } from "../../core/dates";
import { UserError } from "../../core/errors";
import type { Context, Fields } from "../../core/types";
import { fileUrl } from "../Upload/files";

/** The new answer to the question with this key. */
interface FormItem {
	key: string;
	answer: Fields;
}

/** A photo from a direct upload. */
function uploadedPhoto(id: string, context: Context) {
	const upload = id ? context.db.get(id) : undefined;
	const file = upload && context.business.files.get(upload.key);
	if (!upload || !file) throw new UserError("items", "A photo is missing");
	const url = fileUrl(upload.key, context);
	return {
		id,
		file: {
			key: id,
			fileName: upload.name,
			contentType: upload.contentType,
			fileSize: file.bytes.length,
			thumbnailUrl: url,
			url,
		},
	};
}

/** Stores a signature, which the app sends as a data URL. */
function storeSignature(dataUrl: string, context: Context) {
	const [, contentType, content] = /^data:([\w/+.-]+);base64,(.+)$/s.exec(dataUrl) ?? [];
	if (!contentType || !content) throw new UserError("items", "A signature can't be read");
	const bytes = Buffer.from(content, "base64");
	const key = `${randomUUID()}-signature.png`;
	context.business.files.set(key, { type: contentType, bytes });
	const { id } = context.db.create("FormSignature", {});
	return {
		id,
		file: {
			key,
			fileName: "signature.png",
			contentType,
			fileSize: bytes.length,
			thumbnailUrl: null,
			url: fileUrl(key, context),
		},
	};
}

function answerWithPhotos(question: Fields, changes: Fields = {}, context: Context): Fields {
	const { attachmentsToAdd = [], attachmentsToRemove = [] } = changes;
	const photosBefore: Fields[] = question.attachments?.nodes ?? [];
	const keptPhotos = photosBefore.filter(({ id }) => !attachmentsToRemove.includes(id));
	const addedPhotos = attachmentsToAdd.map((id: string) => uploadedPhoto(id, context));
	const nodes = [...keptPhotos, ...addedPhotos];
	if (question.attachmentLimit && nodes.length > question.attachmentLimit)
		throw new UserError("items", `${question.label}: too many photos`);
	return { ...question, attachments: { nodes, totalCount: nodes.length } };
}

function answerWithSignature(question: Fields, answer: Fields = {}, context: Context): Fields {
	const { attachmentId, signatureData } = answer;
	// The app sends the id of a signature that hasn't changed.
	if (attachmentId) return question;
	const signature = signatureData ? storeSignature(signatureData, context) : null;
	return { ...question, signature };
}

/** The answer as the form's PDF shows it. */
const reportableAnswer = (text?: string) => ({ value: text ?? null });

/** The question with its new answer. */
function answerQuestion(question: Fields, answer: Fields, context: Context): Fields {
	const [value = null] = Object.values(answer);
	switch (question.type) {
		case "attachments":
			return answerWithPhotos(question, answer.attachmentsAnswer ?? undefined, context);
		case "signature":
			return answerWithSignature(question, answer.signatureAnswer ?? undefined, context);
		case "datepicker": {
			const { dateAnswer } = answer;
			const dateText = dateAnswer && format(inTimeZoneOf(context.now, dateAnswer), "MMM d, yyyy");
			return {
				...question,
				dateAnswer: dateAnswer ?? null,
				reportableAnswer: reportableAnswer(dateText),
			};
		}
		case "number":
			return {
				...question,
				answer: value,
				reportableAnswer: reportableAnswer(value?.toString()),
			};
		default: {
			// Several choices are stored as one text.
			const text = Array.isArray(value) ? JSON.stringify(value) : value?.toString();
			return { ...question, answer: text ?? null, reportableAnswer: reportableAnswer(text) };
		}
	}
}

/** The sections of a form with new answers in them. */
export function answerSections(sections: Fields[], items: readonly FormItem[], context: Context) {
	const newAnswers = new Map(items.map(({ key, answer }) => [key, answer]));
	const answerQuestions = (questions: Fields[] = []) =>
		questions.map((question) => {
			const newAnswer = newAnswers.get(question.key);
			return newAnswer ? answerQuestion(question, newAnswer, context) : question;
		});
	return sections.map((section) => ({
		...section,
		items: answerQuestions(section.items),
		itemGroups: (section.itemGroups ?? []).map((group: Fields) => ({
			...group,
			items: answerQuestions(group.items),
		})),
	}));
}

export function isUnanswered(question: Fields): boolean {
	const { type, answer, dateAnswer, attachments, signature } = question;
	switch (type) {
		case "attachments":
			return !attachments?.nodes.length;
		case "signature":
			return !signature;
		case "datepicker":
			return !dateAnswer;
		default:
			return answer === null || answer === undefined || ["", "[]", "false"].includes(answer);
	}
}
