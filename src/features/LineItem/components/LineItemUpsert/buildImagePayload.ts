import type { AddedFile } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import { LineItemUpsertEnum } from "../../utils/vocabulary";
import type { EditableLineItem, SubmittedLineItem } from "./lineItemValues";

interface ImagePayloadOptions {
	/** The file that was picked in this form. */
	picked: AddedFile | undefined;
	existing: EditableLineItem["image"];
	isExistingRemoved: boolean;
	lineItemUpsertType: LineItemUpsertEnum;
	isWorkObjectCreation: boolean;
}

/** The service expects these fields, but fills them in itself. */
const noOwner = { fileableType: "", fileableId: "" };
const noImage = { contentType: "", fileName: "", fileSize: 0, s3Key: "", id: "", ...noOwner };

/** The picture to save with the line. If an upload didn't finish, the former picture stays. */
export function buildImagePayload({
	picked,
	existing,
	isExistingRemoved,
	lineItemUpsertType,
	isWorkObjectCreation,
}: ImagePayloadOptions): SubmittedLineItem["image"] {
	if (picked?.key && picked.status === StatusCode.Completed) {
		const { cancel: _, replaces: __, ...upload } = picked;
		if (isWorkObjectCreation) return upload;
		const { type, name, size, key, uuid } = upload;
		return { contentType: type, fileName: name, fileSize: size, s3Key: key, id: uuid, ...noOwner };
	}
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	if (isExistingRemoved) return isEdit && !isWorkObjectCreation ? noImage : undefined;
	if (!existing || lineItemUpsertType === LineItemUpsertEnum.Create) return undefined;
	if (isEdit && isWorkObjectCreation) return existing;
	if (!("s3Key" in existing) || !existing.s3Key) return undefined;
	const { contentType, fileName, fileSize, s3Key, id, url, thumbnailUrl } = existing;
	const attributes = {
		contentType: contentType ?? "",
		fileName: fileName ?? "",
		fileSize: fileSize ?? 0,
		s3Key,
		...(id && { id }),
		...noOwner,
	};
	return isWorkObjectCreation ? { ...attributes, url, thumbnailUrl } : attributes;
}
