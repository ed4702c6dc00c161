import type { Ref } from "react";

export interface SignatureCanvasHandle {
	clear(): void;
	/** Reads the drawing; `onRead` gets the result. */
	read(): void;
}

/** A transparent canvas for signing. */
export interface SignatureCanvasProps {
	ref?: Ref<SignatureCanvasHandle>;
	/**
	 * The client holds the phone sideways, its top edge to the left, and the screen isn't rotated: the signature runs from
	 * top to bottom on the upright canvas.
	 */
	isSideways: boolean;
	penColor: string;
	/** Called when a stroke starts. */
	onBegin: () => void;
	/** Gets the drawing upright and cropped, as a PNG in a data URL; undefined if the canvas is empty. */
	onRead: (signature?: string) => void;
}
