import type { Size } from "./types";

const load = (uri: string) =>
	new Promise<HTMLImageElement>((resolve, reject) => {
		const image = new Image();
		image.onload = () => resolve(image);
		image.onerror = () => reject(new Error("No picture"));
		image.src = uri;
	});

/** Reads the head of the file only. */
export async function sizeOf(uri: string): Promise<Size> {
	const { naturalWidth: width, naturalHeight: height } = await load(uri);
	return { width, height };
}

export const readFile = async (uri: string) => (await fetch(uri)).blob();

/**
 * Decoding and encoding happen beside the page, which stays free to move. Only a canvas to draw on heeds how the
 * camera was held: scaled while it is decoded, an upright photo would lie on its side.
 */
export async function redraw(source: Blob, { width, height }: Size, type: string, quality = 0.9) {
	const bitmap = await createImageBitmap(source);
	const canvas = new OffscreenCanvas(width, height);
	const pen = canvas.getContext("2d");
	if (!pen) throw new Error("The browser can't draw");
	pen.imageSmoothingQuality = "medium";
	pen.drawImage(bitmap, 0, 0, width, height);
	// One photo of 12 megapixels takes 48 MB.
	bitmap.close();
	return canvas.convertToBlob({ type, quality });
}

/** To draw on. It also takes drawings, which aren't made of pixels, and pictures of the service. */
export async function readPicture(uri: string): Promise<HTMLImageElement> {
	const own = URL.createObjectURL(await readFile(uri));
	const picture = await load(own);
	await picture.decode();
	URL.revokeObjectURL(own);
	return picture;
}
