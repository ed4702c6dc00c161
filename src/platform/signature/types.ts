import type { Ref } from "react";

export interface SignatureCanvasHandle {
	clear(): void;
	/** `onRead` gets the answer. */
	read(): void;
}

/**
 * A see-through canvas for a person who holds the phone sideways, its top edge to the left: what they read
 * from left to right runs down the upright screen.
 */
export interface SignatureCanvasProps {
	ref?: Ref<SignatureCanvasHandle>;
	penColor: string;
	/** The finger has come down. */
	onBegin: () => void;
	/** Gets the drawing upright, cut to its lines, as a PNG in a data URL; nothing of an empty canvas. */
	onRead: (signature?: string) => void;
}
