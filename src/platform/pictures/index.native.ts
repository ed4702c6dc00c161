import { File } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import { Image } from "react-native";
import { redraw } from "./redraw";
import { fitInto, type Pictures, THUMBNAIL_SIDE } from "./types";

/** The phones' own format, which most browsers and mail programs can't show. */
const FOREIGN = /^image\/hei[cf]/;

export const pictures: Pictures = {
	async prepare(picture, { longestSide, quality }) {
		const { uri, type = "" } = picture;
		try {
			const size =
				picture.width && picture.height
					? { width: picture.width, height: picture.height }
					: await Image.getSize(uri);
			const wanted = fitInto(size, longestSide);
			const isSmaller = wanted.width < size.width && type !== "image/gif";
			const isRedrawn = isSmaller || FOREIGN.test(type);
			const format = type === "image/png" ? SaveFormat.PNG : SaveFormat.JPEG;
			const full = isRedrawn ? await redraw(uri, wanted, quality, format) : { ...size, uri };
			const small = await redraw(full.uri, fitInto(full, THUMBNAIL_SIDE), 0.7);
			return {
				...picture,
				uri: full.uri,
				width: full.width,
				height: full.height,
				...(isRedrawn && {
					type: `image/${format}`,
					fileName: picture.fileName?.replace(/\.\w+$/, `.${format.replace("e", "")}`),
				}),
				fileSize: new File(full.uri).size ?? picture.fileSize,
				thumbnailUri: small.uri,
			};
		} catch {
			return picture;
		}
	},
};

export { DrawnPicture } from "./DrawnPicture";
export type { DrawnPictureHandle, LocalFile, PictureSize, Stroke } from "./types";
