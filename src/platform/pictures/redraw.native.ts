import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { Size } from "./types";

/**
 * Makes an upright copy in that size. The decoded picture is released at once: a photo of 12 megapixels takes
 * 48 MB.
 */
export async function redraw(
	uri: string,
	{ width, height }: Size,
	quality = 1,
	format = SaveFormat.JPEG,
) {
	const context = ImageManipulator.manipulate(uri).resize({ width, height });
	const image = await context.renderAsync();
	const saved = await image.saveAsync({ compress: quality, format });
	image.release();
	context.release();
	return saved;
}
