import type {
	EditableLineItem,
	StoredImage,
	UploadedImage,
} from "../components/LineItemUpsert/lineItemValues";

/** The service expects these fields, but fills them in itself. */
const noOwner = { fileableType: "", fileableId: "" };

const isUpload = (image: StoredImage | UploadedImage): image is UploadedImage =>
	Boolean("key" in image && image.key && "uuid" in image);

/** A line's picture, whether it was taken for this quote or comes with a product. */
export function mapImageToCreateAttributes(image: EditableLineItem["image"]) {
	if (!image) return undefined;
	if (isUpload(image))
		return {
			contentType: image.type,
			fileName: image.name,
			fileSize: image.size,
			s3Key: image.key ?? "",
			id: image.uuid,
			...noOwner,
		};
	if (!("s3Key" in image) || !image.s3Key) return undefined;
	const { contentType, fileName, fileSize, s3Key, id } = image;
	return {
		contentType: contentType ?? "",
		fileName: fileName ?? "",
		fileSize: fileSize ?? 0,
		s3Key,
		id: id || undefined,
		...noOwner,
	};
}
