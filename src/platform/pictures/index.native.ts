import { File } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import { Image } from "react-native";
import { redraw } from "./redraw";
import { fitInto, type LocalFile, type Pictures, type Size, THUMBNAIL_SIDE } from "./types";

/** The phones' own format, which most browsers and mail programs can't show. */
const PHONE_FORMAT = /^image\/hei[cf]/;

async function readSize({ uri, width, height }: LocalFile): Promise<Size> {
	if (width && height) return { width, height };
	return Image.getSize(uri);
}

export const pictures: Pictures = {
	async prepare(picture, { longestSide, quality }) {
		const { uri, type = "" } = picture;
		try {
			const originalSize = await readSize(picture);
			const targetSize = fitInto(originalSize, longestSide);
			const isSmaller = targetSize.width < originalSize.width && type !== "image/gif";
			const isRedrawn = isSmaller || PHONE_FORMAT.test(type);
			const isPng = type === "image/png";
			const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
			const extension = isPng ? ".png" : ".jpg";
			const fullPicture = isRedrawn
				? await redraw(uri, targetSize, quality, format)
				: { ...originalSize, uri };
			const thumbnail = await redraw(fullPicture.uri, fitInto(fullPicture, THUMBNAIL_SIDE), 0.7);
			return {
				...picture,
				uri: fullPicture.uri,
				width: fullPicture.width,
				height: fullPicture.height,
				...(isRedrawn && {
					type: `image/${format}`,
					fileName: picture.fileName?.replace(/\.\w+$/, extension),
				}),
				fileSize: new File(fullPicture.uri).size ?? picture.fileSize,
				thumbnailUri: thumbnail.uri,
			};
		} catch {
			return picture;
		}
	},
};

export { DrawnPicture } from "./DrawnPicture";
export type { DrawnPictureHandle, LocalFile, PictureSize, Stroke } from "./types";
