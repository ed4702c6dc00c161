import { useEffect, useImperativeHandle, useRef } from "react";
import SignaturePad from "signature_pad";
import { useLatest } from "@/utils/useLatest";
import { readUpright } from "./readUpright";
import type { SignatureCanvasProps } from "./types";

/**
 * The canvas itself is never rotated, since strokes would appear beside the finger. The picture is rotated when
 * it is read.
 */
export function SignatureCanvas({
	ref,
	isTurned,
	penColor,
	onBegin,
	onRead,
}: SignatureCanvasProps) {
	const canvas = useRef<HTMLCanvasElement>(null);
	const pad = useRef<SignaturePad>(undefined);
	const latest = useLatest({ onBegin, onRead });

	useEffect(() => {
		const element = canvas.current;
		if (!element) return;
		const drawing = new SignaturePad(element, { penColor });
		pad.current = drawing;
		drawing.addEventListener("beginStroke", () => latest.current.onBegin());
		// Resizing a canvas clears it, so the strokes are drawn again.
		const fit = () => {
			const strokes = drawing.toData();
			element.width = element.clientWidth * devicePixelRatio;
			element.height = element.clientHeight * devicePixelRatio;
			element.getContext("2d")?.scale(devicePixelRatio, devicePixelRatio);
			drawing.fromData(strokes);
		};
		const observer = new ResizeObserver(fit);
		observer.observe(element);
		return () => {
			observer.disconnect();
			drawing.off();
		};
	}, [penColor]);

	useImperativeHandle(
		ref,
		() => ({
			clear: () => pad.current?.clear(),
			read: () =>
				latest.current.onRead(canvas.current ? readUpright(canvas.current, isTurned) : undefined),
		}),
		[isTurned],
	);
	return <canvas ref={canvas} style={{ width: "100%", height: "100%", touchAction: "none" }} />;
}
