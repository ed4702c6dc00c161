import { randomUUID } from "node:crypto";
import { format } from "date-fns";
import { inTimeZoneOf } from "../../core/dates";
import { UserError } from "../../core/errors";
import type { Context, Fields } from "../../core/types";
import { fileUrl } from "../Upload/domain";

interface Item {
	key: string;
	answer: Fields;
}

/** A photo from a direct upload. */
function uploaded(id: string, context: Context) {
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

function drawn(picture: string, context: Context) {
	const [, type, content] = /^data:([\w/+.-]+);base64,(.+)$/s.exec(picture) ?? [];
	if (!type || !content) throw new UserError("items", "A signature can't be read");
	const bytes = Buffer.from(content, "base64");
	const key = `${randomUUID()}-signature.png`;
	context.business.files.set(key, { type, bytes });
	const file = { key, fileName: "signature.png", contentType: type, fileSize: bytes.length };
	const { id } = context.db.create("FormSignature", {});
	return { id, file: { ...file, thumbnailUrl: null, url: fileUrl(key, context) } };
}

const reported = (text?: string) => ({ reportableAnswer: { value: text ?? null } });

/** The question with its new answer. */
function answered(question: Fields, answer: Fields, context: Context): Fields {
	const { attachmentsAnswer, signatureAnswer, dateAnswer } = answer;
	if (question.type === "attachments") {
		const { attachmentsToAdd = [], attachmentsToRemove = [] } = attachmentsAnswer ?? {};
		const before: Fields[] = question.attachments?.nodes ?? [];
		const known = before.filter(({ id }) => !attachmentsToRemove.includes(id));
		const added = attachmentsToAdd.map((id: string) => uploaded(id, context));
		const nodes = [...known, ...added];
		if (question.attachmentLimit && nodes.length > question.attachmentLimit)
			throw new UserError("items", `${question.label}: too many photos`);
		return { ...question, attachments: { nodes, totalCount: nodes.length } };
	}
	if (question.type === "signature") {
		const { attachmentId, signatureData } = signatureAnswer ?? {};
		if (attachmentId) return question;
		return { ...question, signature: signatureData ? drawn(signatureData, context) : null };
	}
	if (question.type === "datepicker")
		return {
			...question,
			dateAnswer: dateAnswer ?? null,
			...reported(dateAnswer && format(inTimeZoneOf(context.now, dateAnswer), "MMM d, yyyy")),
		};
	const [value = null] = Object.values(answer);
	if (question.type === "number")
		return { ...question, answer: value, ...reported(value?.toString()) };
	const text = Array.isArray(value) ? JSON.stringify(value) : value?.toString();
	return { ...question, answer: text ?? null, ...reported(text) };
}

/** The sections of a form with new answers in them. */
export function answerSections(sections: Fields[], items: readonly Item[], context: Context) {
	const given = new Map(items.map(({ key, answer }) => [key, answer]));
	const answerAll = (questions: Fields[] = []) =>
		questions.map((question) => {
			const answer = given.get(question.key);
			return answer ? answered(question, answer, context) : question;
		});
	return sections.map((section) => ({
		...section,
		items: answerAll(section.items),
		itemGroups: (section.itemGroups ?? []).map((group: Fields) => ({
			...group,
			items: answerAll(group.items),
		})),
	}));
}

export const isUnanswered = ({ type, answer, dateAnswer, attachments, signature }: Fields) => {
	if (type === "attachments") return !attachments?.nodes.length;
	if (type === "signature") return !signature;
	if (type === "datepicker") return !dateAnswer;
	return answer === null || answer === undefined || ["", "[]", "false"].includes(answer);
};
