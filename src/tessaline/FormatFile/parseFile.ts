import type { IconName } from "../Icon";
import { type ParsedFile, StatusCode, type StoredFile, type UploadedFile } from "./types";

/** Parts of content types for which there is a preview. */
const acceptedExtensions = ["video", "pdf", "mov", "mp4", "docx", "xlsx"];
const videoExtensions = ["mov", "mp4", "3gpp", "hevc"];

const isMediaFile = (type: string): boolean => type.includes("image") || type.includes("video");

const isUpload = (file: UploadedFile | StoredFile): file is UploadedFile => "progress" in file;

/** Detects videos by their extension, since phones often send them without a content type. */
function getType({ fileName, contentType }: StoredFile): string {
	const extension = fileName?.split(".").at(-1)?.toLowerCase() ?? "";
	return videoExtensions.includes(extension) ? "video" : contentType || "unknown";
}

function readFields(file: UploadedFile | StoredFile) {
	if (isUpload(file)) {
		const { sourcePath, thumbnailUrl, name, size, progress, status, type, key } = file;
		return {
			source: sourcePath,
			thumbnailUrl,
			name,
			size,
			external: false,
			progress,
			status,
			error: status === StatusCode.Failed,
			type: type || key || "",
		};
	}
	return {
		id: file.id,
		source: file.url ?? undefined,
		thumbnailUrl: file.thumbnailUrl ?? undefined,
		name: file.fileName ?? undefined,
		size: file.fileSize ?? undefined,
		external: true,
		progress: 1,
		status: StatusCode.Completed,
		error: false,
		type: getType(file),
	};
}

export function parseFile(
	file: UploadedFile | StoredFile,
	showFileTypeIndicator: boolean,
): ParsedFile {
	const fields = readFields(file);
	const isMedia = isMediaFile(fields.type);
	return {
		...fields,
		isMedia,
		showPreview: isMedia || acceptedExtensions.some((name) => fields.type.includes(name)),
		showFileTypeIndicator,
	};
}

const fileIcons: { icon: IconName; typePattern: RegExp; namePattern: RegExp }[] = [
	{ icon: "pdf", typePattern: /pdf/, namePattern: /\.pdf$/i },
	{ icon: "word", typePattern: /ms-word/, namePattern: /\.docx?$/i },
	{ icon: "excel", typePattern: /ms-excel/, namePattern: /\.xlsx?$/i },
	{ icon: "video", typePattern: /video/, namePattern: /\.mp4$/i },
];

export function mapFileTypeToIconName({ name = "", type }: ParsedFile): IconName {
	if (!name && !type) return "alert";
	const match = fileIcons.find(
		({ typePattern, namePattern }) => typePattern.test(type) || namePattern.test(name),
	);
	return match?.icon ?? "file";
}
