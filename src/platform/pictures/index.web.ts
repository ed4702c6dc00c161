import { readFile } from "../files/readFile.web";
import { redraw, sizeOf } from "./redraw.web";
import { fitInto, type Pictures, THUMBNAIL_SIDE } from "./types";

/** Other formats may be animated, or be vector graphics without a size. */
const resizableTypes = ["image/jpeg", "image/png", "image/webp"];

export const pictures: Pictures = {
	async prepare(picture, { longestSide, quality }) {
		const { uri } = picture;
		try {
			let file = picture.file ?? (await readFile(uri));
			const originalSize = await sizeOf(uri);
			const targetSize = fitInto(originalSize, longestSide);
			const isSmaller = targetSize.width < originalSize.width && resizableTypes.includes(file.type);
			if (isSmaller) file = await redraw(file, targetSize, file.type, quality);
			const thumbnail = await redraw(file, fitInto(targetSize, THUMBNAIL_SIDE), "image/jpeg", 0.7);
			if (isSmaller) URL.revokeObjectURL(uri);
			return {
				...picture,
				...(isSmaller ? targetSize : originalSize),
				uri: isSmaller ? URL.createObjectURL(file) : uri,
				file,
				fileSize: file.size,
				thumbnailUri: URL.createObjectURL(thumbnail),
			};
		} catch {
			return picture;
		}
	},
};

export { DrawnPicture } from "./DrawnPicture";
export type { DrawnPictureHandle, LocalFile, PictureSize, Stroke } from "./types";
