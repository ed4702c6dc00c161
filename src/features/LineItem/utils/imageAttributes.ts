import type {
	EditableLineItem,
	StoredImage,
	UploadedImage,
} from "../components/LineItemUpsert/lineItemValues";
import { emptyFileOwner } from "./emptyFileOwner";

const isUpload = (image: StoredImage | UploadedImage): image is UploadedImage =>
	Boolean("key" in image && image.key && "uuid" in image);

/** A line item's image, whether it was added for this work object or comes with a product. */
export function mapImageToCreateAttributes(image: EditableLineItem["image"]) {
	if (!image) return undefined;
	if (isUpload(image)) {
		return {
			contentType: image.type,
			fileName: image.name,
			fileSize: image.size,
			s3Key: image.key ?? "",
			id: image.uuid,
			...emptyFileOwner,
		};
	}
	if (!("s3Key" in image) || !image.s3Key) return undefined;
	const { contentType, fileName, fileSize, s3Key, id } = image;
	return {
		contentType: contentType ?? "",
		fileName: fileName ?? "",
		fileSize: fileSize ?? 0,
		s3Key,
		id: id || undefined,
		...emptyFileOwner,
	};
}
