import type { AddedFile } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import { emptyFileOwner } from "../../utils/emptyFileOwner";
import { LineItemUpsertEnum } from "../../utils/vocabulary";
import type { EditableLineItem, SubmittedLineItem } from "./lineItemValues";

export interface ImagePayloadOptions {
	/** The file that was picked in this form. */
	newImage: AddedFile | undefined;
	savedImage: EditableLineItem["image"];
	isSavedImageRemoved: boolean;
	lineItemUpsertType: LineItemUpsertEnum;
	isWorkObjectCreation: boolean;
}

/** Sent to remove the image of a saved line item. */
const emptyImage = {
	contentType: "",
	fileName: "",
	fileSize: 0,
	s3Key: "",
	id: "",
	...emptyFileOwner,
};

/** The image to save with the line item. If an upload didn't finish, the saved image stays. */
export function buildImagePayload({
	newImage,
	savedImage,
	isSavedImageRemoved,
	lineItemUpsertType,
	isWorkObjectCreation,
}: ImagePayloadOptions): SubmittedLineItem["image"] {
	if (newImage?.key && newImage.status === StatusCode.Completed) {
		const { cancel: _cancel, replaces: _replaces, ...upload } = newImage;
		if (isWorkObjectCreation) return upload;
		const { type, name, size, key, uuid } = upload;
		return {
			contentType: type,
			fileName: name,
			fileSize: size,
			s3Key: key,
			id: uuid,
			...emptyFileOwner,
		};
	}
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	if (isSavedImageRemoved) return isEdit && !isWorkObjectCreation ? emptyImage : undefined;
	if (!savedImage || lineItemUpsertType === LineItemUpsertEnum.Create) return undefined;
	if (isEdit && isWorkObjectCreation) return savedImage;
	if (!("s3Key" in savedImage) || !savedImage.s3Key) return undefined;
	const { contentType, fileName, fileSize, s3Key, id, url, thumbnailUrl } = savedImage;
	const attributes = {
		contentType: contentType ?? "",
		fileName: fileName ?? "",
		fileSize: fileSize ?? 0,
		s3Key,
		...(id && { id }),
		...emptyFileOwner,
	};
	return isWorkObjectCreation ? { ...attributes, url, thumbnailUrl } : attributes;
}
