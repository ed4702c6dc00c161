import type { Size } from "./types";

/** Reads the head of the file only. */
export const sizeOf = (uri: string) =>
	new Promise<Size>((resolve, reject) => {
		const image = new Image();
		image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
		image.onerror = () => reject(new Error("No picture"));
		image.src = uri;
	});

export const readFile = async (uri: string) => (await fetch(uri)).blob();

/** Decoding, scaling and encoding all happen beside the page, which stays free to move. */
export async function redraw(source: Blob, { width, height }: Size, type: string, quality = 0.9) {
	const bitmap = await createImageBitmap(source, {
		resizeWidth: width,
		resizeHeight: height,
		resizeQuality: "medium",
	});
	const canvas = new OffscreenCanvas(width, height);
	canvas.getContext("bitmaprenderer")?.transferFromImageBitmap(bitmap);
	return canvas.convertToBlob({ type, quality });
}
