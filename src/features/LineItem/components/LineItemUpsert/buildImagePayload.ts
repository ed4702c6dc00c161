import type { AddedFile } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import { emptyFileOwner } from "../../utils/emptyFileOwner";
import { LineItemUpsertEnum } from "../../utils/vocabulary";
import type {
	EditableLineItem,
	ImageAttributes,
	StoredImage,
	SubmittedLineItem,
	UploadedImage,
} from "./lineItemValues";

interface ImageOptions {
	/** The file that was picked in this form. */
	newImage: AddedFile | undefined;
	savedImage: EditableLineItem["image"];
	isSavedImageRemoved: boolean;
	lineItemUpsertType: LineItemUpsertEnum;
}

export interface ImagePayloadOptions extends ImageOptions {
	/** The line item stays on the phone until its work object is created. */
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

const isUploaded = (image: AddedFile | undefined): image is AddedFile & { key: string } =>
	Boolean(image?.key) && image?.status === StatusCode.Completed;

type ImageWithKey = StoredImage & { s3Key: string };

const hasKey = (image: StoredImage | UploadedImage): image is ImageWithKey =>
	"s3Key" in image && Boolean(image.s3Key);

const toImageAttributes = ({
	contentType,
	fileName,
	fileSize,
	s3Key,
	id,
}: ImageWithKey): ImageAttributes => ({
	contentType: contentType ?? "",
	fileName: fileName ?? "",
	fileSize: fileSize ?? 0,
	s3Key,
	...(id && { id }),
	...emptyFileOwner,
});

/** The image of a line item that stays on the phone until its work object is created. */
function toLocalImage({
	newImage,
	savedImage,
	isSavedImageRemoved,
	lineItemUpsertType,
}: ImageOptions): SubmittedLineItem["image"] {
	if (isUploaded(newImage)) {
		const { cancel: _cancel, replaces: _replaces, ...uploadedImage } = newImage;
		return uploadedImage;
	}
	if (isSavedImageRemoved || !savedImage) return undefined;
	if (lineItemUpsertType === LineItemUpsertEnum.Create) return undefined;
	if (lineItemUpsertType === LineItemUpsertEnum.Edit) return savedImage;
	// What remains is the image of a picked product.
	if (!hasKey(savedImage)) return undefined;
	const { url, thumbnailUrl } = savedImage;
	return { ...toImageAttributes(savedImage), url, thumbnailUrl };
}

/** The image of a line item that is sent to the service now. */
function toImageInput({
	newImage,
	savedImage,
	isSavedImageRemoved,
	lineItemUpsertType,
}: ImageOptions): ImageAttributes | undefined {
	if (isUploaded(newImage)) {
		const { type, name, size, key, uuid } = newImage;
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
	if (isSavedImageRemoved) return isEdit ? emptyImage : undefined;
	if (!savedImage || lineItemUpsertType === LineItemUpsertEnum.Create) return undefined;
	return hasKey(savedImage) ? toImageAttributes(savedImage) : undefined;
}

/** The image to save with the line item. If an upload didn't finish, the saved image stays. */
export const buildImagePayload = ({
	isWorkObjectCreation,
	...options
}: ImagePayloadOptions): SubmittedLineItem["image"] =>
	isWorkObjectCreation ? toLocalImage(options) : toImageInput(options);
