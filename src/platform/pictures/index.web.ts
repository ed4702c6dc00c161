import { readFile, redraw, sizeOf } from "./redraw.web";
import { fitInto, type Pictures, THUMBNAIL_SIDE } from "./types";

/** Other formats may be animated, or be vector graphics without a size. */
const resizable = ["image/jpeg", "image/png", "image/webp"];

export const pictures: Pictures = {
	async prepare(picture, { longestSide, quality }) {
		const { uri } = picture;
		try {
			let file = picture.file ?? (await readFile(uri));
			const own = await sizeOf(uri);
			const size = fitInto(own, longestSide);
			const isSmaller = size.width < own.width && resizable.includes(file.type);
			if (isSmaller) file = await redraw(file, size, file.type, quality);
			const small = await redraw(file, fitInto(size, THUMBNAIL_SIDE), "image/jpeg", 0.7);
			if (isSmaller) URL.revokeObjectURL(uri);
			return {
				...picture,
				...(isSmaller ? size : own),
				uri: isSmaller ? URL.createObjectURL(file) : uri,
				file,
				fileSize: file.size,
				thumbnailUri: URL.createObjectURL(small),
			};
		} catch {
			return picture;
		}
	},
};

export { DrawnPicture } from "./DrawnPicture";
export type { DrawnPictureHandle, LocalFile, PictureSize, Stroke } from "./types";
