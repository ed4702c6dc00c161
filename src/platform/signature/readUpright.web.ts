/** The part of the canvas with strokes on it, in pixels. */
function drawnArea({ data, width, height }: ImageData) {
	let left = width;
	let top = height;
	let right = 0;
	let bottom = 0;
	for (let y = 0; y < height; y++)
		for (let x = 0; x < width; x++) {
			const opacity = data[(y * width + x) * 4 + 3];
			if (!opacity) continue;
			left = Math.min(left, x);
			right = Math.max(right, x + 1);
			top = Math.min(top, y);
			bottom = Math.max(bottom, y + 1);
		}
	return { left, top, right, bottom };
}

/** The drawing from left to right. If the phone is held sideways, it runs from top to bottom there. */
export function readUpright(canvas: HTMLCanvasElement, isSideways: boolean): string | undefined {
	const imageData = canvas.getContext("2d")?.getImageData(0, 0, canvas.width, canvas.height);
	if (!imageData) return undefined;
	const { left, top, right, bottom } = drawnArea(imageData);
	if (right <= left) return undefined;
	const uprightCanvas = document.createElement("canvas");
	const [width, height] = [right - left, bottom - top];
	uprightCanvas.width = isSideways ? height : width;
	uprightCanvas.height = isSideways ? width : height;
	const context = uprightCanvas.getContext("2d");
	if (isSideways) context?.setTransform(0, -1, 1, 0, -top, right);
	else context?.translate(-left, -top);
	context?.drawImage(canvas, 0, 0);
	return uprightCanvas.toDataURL("image/png");
}
