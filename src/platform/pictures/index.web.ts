import { readFile, redraw, sizeOf } from "./redraw";
import { fitInto, type Pictures, THUMBNAIL_SIDE } from "./types";

/** Others may move, or be drawings without a size. */
const resizable = ["image/jpeg", "image/png", "image/webp"];

export const pictures: Pictures = {
	async prepare(picture, { longestSide, quality }) {
		const { uri } = picture;
		try {
			const file = picture.file ?? (await readFile(uri));
			const size = await sizeOf(uri);
			const small = await redraw(file, fitInto(size, THUMBNAIL_SIDE), "image/jpeg", 0.7);
			const thumbnailUri = URL.createObjectURL(small);
			const wanted = fitInto(size, longestSide);
			if (wanted.width === size.width || !resizable.includes(file.type))
				return { ...picture, ...size, file, fileSize: file.size, thumbnailUri };

			const smaller = await redraw(file, wanted, file.type, quality);
			URL.revokeObjectURL(uri);
			return {
				...picture,
				...wanted,
				uri: URL.createObjectURL(smaller),
				file: smaller,
				fileSize: smaller.size,
				thumbnailUri,
			};
		} catch {
			return picture;
		}
	},
};

export { DrawnPicture } from "./DrawnPicture";
export type { DrawnPictureHandle, LocalFile, PictureSize, Stroke } from "./types";
