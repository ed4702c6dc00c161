import { readFile } from "../files/readFile.web";
import type { Size } from "./types";

const loadImage = (uri: string) =>
	new Promise<HTMLImageElement>((resolve, reject) => {
		const image = new Image();
		image.onload = () => resolve(image);
		image.onerror = () => reject(new Error("No picture"));
		image.src = uri;
	});

/** Doesn't decode the picture. */
export async function sizeOf(uri: string): Promise<Size> {
	const { naturalWidth: width, naturalHeight: height } = await loadImage(uri);
	return { width, height };
}

/**
 * Decodes and encodes off the main thread, which stays responsive. The picture is scaled on a canvas, since
 * scaling it while decoding ignores a photo's orientation.
 */
export async function redraw(source: Blob, { width, height }: Size, type: string, quality = 0.9) {
	const bitmap = await createImageBitmap(source);
	const canvas = new OffscreenCanvas(width, height);
	const context = canvas.getContext("2d");
	if (!context) throw new Error("The browser can't draw");
	context.imageSmoothingQuality = "medium";
	context.drawImage(bitmap, 0, 0, width, height);
	// A decoded photo of 12 megapixels takes 48 MB.
	bitmap.close();
	return canvas.convertToBlob({ type, quality });
}

/** Loads a picture to draw on. Also works for vector graphics and for pictures of the service. */
export async function readPicture(uri: string): Promise<HTMLImageElement> {
	const objectUrl = URL.createObjectURL(await readFile(uri));
	const picture = await loadImage(objectUrl);
	await picture.decode();
	URL.revokeObjectURL(objectUrl);
	return picture;
}
