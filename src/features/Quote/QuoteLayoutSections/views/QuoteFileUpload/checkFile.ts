import type { IntlShape } from "react-intl";
import { FilesSectionType } from "../../sectionContent";
import { messages } from "./messages";

export const MAX_FILES = 10;
const MEGABYTE = 1024 * 1024;
const MAX_IMAGE_MEGABYTES = 25;
const MAX_FILE_MEGABYTES = 50;

const WORD = "application/vnd.openxmlformats-officedocument.wordprocessingml.document";
const imageTypes = [
	"image/avif",
	"image/gif",
	"image/jpeg",
	"image/jpg",
	"image/png",
	"image/webp",
	"image/heic",
];
const typesOf = {
	[FilesSectionType.Images]: imageTypes,
	[FilesSectionType.Attachments]: [...imageTypes, "application/pdf", WORD],
};
const nameOf = (type: string) => (type === WORD ? "docx" : type.split("/")[1]);

/** Describes what is wrong with a picked file: its type, its size, or both. */
export function describeProblems(
	{ type, size }: { type: string; size: number },
	section: FilesSectionType,
	formatMessage: IntlShape["formatMessage"],
): string[] {
	const types = typesOf[section];
	const maxSize = type.includes("image") ? MAX_IMAGE_MEGABYTES : MAX_FILE_MEGABYTES;
	return [
		...(types.includes(type)
			? []
			: [formatMessage(messages.invalidFileType, { validTypes: types.map(nameOf).join(", ") })]),
		...(size < maxSize * MEGABYTE ? [] : [formatMessage(messages.fileSizeLimit, { maxSize })]),
	];
}
