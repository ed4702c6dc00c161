import type { Ref } from "react";

export interface SignatureCanvasHandle {
	clear(): void;
	/** Reads the drawing; `onRead` gets the result. */
	read(): void;
}

/**
 * A transparent canvas for signing with the phone held sideways, its top edge to the left. The screen isn't
 * rotated, so the signature runs from top to bottom on the upright canvas.
 */
export interface SignatureCanvasProps {
	ref?: Ref<SignatureCanvasHandle>;
	penColor: string;
	/** Called when a stroke starts. */
	onBegin: () => void;
	/** Gets the drawing upright and cropped, as a PNG in a data URL; undefined if the canvas is empty. */
	onRead: (signature?: string) => void;
}
