import type { IntlShape } from "react-intl";
import { BYTES_PER_MEGABYTE, IMAGE_TYPES, MAX_IMAGE_MEGABYTES } from "../../imageLimits";
import { FilesSectionType } from "../../sectionContent";
import { messages } from "./messages";

export const MAX_FILES = 10;
const MAX_DOCUMENT_MEGABYTES = 50;

const DOCX_TYPE = "application/vnd.openxmlformats-officedocument.wordprocessingml.document";
const validTypesOfSection = {
	[FilesSectionType.Images]: IMAGE_TYPES,
	[FilesSectionType.Attachments]: [...IMAGE_TYPES, "application/pdf", DOCX_TYPE],
};

/** The part of the type that users know, such as "png". */
const toFileExtension = (type: string) => (type === DOCX_TYPE ? "docx" : type.split("/")[1]);

/** Describes what is wrong with a picked file: its type, its size, or both. */
export function describeProblems(
	{ type, size }: { type: string; size: number },
	sectionType: FilesSectionType,
	formatMessage: IntlShape["formatMessage"],
): string[] {
	const problems: string[] = [];
	const validTypes = validTypesOfSection[sectionType];
	if (!validTypes.includes(type)) {
		const extensions = validTypes.map(toFileExtension).join(", ");
		problems.push(formatMessage(messages.invalidFileType, { validTypes: extensions }));
	}
	const maxSize = type.includes("image") ? MAX_IMAGE_MEGABYTES : MAX_DOCUMENT_MEGABYTES;
	if (size >= maxSize * BYTES_PER_MEGABYTE) {
		problems.push(formatMessage(messages.fileSizeLimit, { maxSize }));
	}
	return problems;
}
