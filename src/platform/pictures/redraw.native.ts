import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { Size } from "./types";

/**
 * A copy in that size, upright however the camera was held. What was decoded is let go at once: one photo of 12
 * megapixels takes 48 MB.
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
