/*
 * Lets the user sign on a plain canvas element. An effect creates the pad after mounting and
 * shares it through a ref with the handle, whose `read` turns and crops the picture and calls
 * `onRead` before it returns.
 */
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
	isSideways,
	penColor,
	onBegin,
	onRead,
}: SignatureCanvasProps) {
	const canvasRef = useRef<HTMLCanvasElement>(null);
	const padRef = useRef<SignaturePad>(undefined);
	// The effect depends on the pen colour alone, so its listener reaches the current callbacks
	// through this ref.
	const latestCallbacks = useLatest({ onBegin, onRead });

	useEffect(() => {
		const element = canvasRef.current;
		if (!element) return;
		const signaturePad = new SignaturePad(element, { penColor });
		padRef.current = signaturePad;
		signaturePad.addEventListener("beginStroke", () => latestCallbacks.current.onBegin());
		// Resizing a canvas clears it, so the strokes are drawn again.
		const fitCanvas = () => {
			const strokes = signaturePad.toData();
			// The canvas counts device pixels, strokes count CSS pixels: a width of 300 at a ratio
			// of 3 gives 900, and the scale below maps one to the other. Setting the size resets
			// the scale, so it doesn't add up.
			element.width = element.clientWidth * devicePixelRatio;
			element.height = element.clientHeight * devicePixelRatio;
			element.getContext("2d")?.scale(devicePixelRatio, devicePixelRatio);
			signaturePad.fromData(strokes);
		};
		const observer = new ResizeObserver(fitCanvas);
		// Observing also causes a first call, which gives the canvas its initial size.
		observer.observe(element);
		return () => {
			observer.disconnect();
			signaturePad.off();
		};
	}, [penColor]);

	useImperativeHandle(
		ref,
		() => ({
			clear: () => padRef.current?.clear(),
			read() {
				const canvas = canvasRef.current;
				const signature = canvas ? readUpright(canvas, isSideways) : undefined;
				latestCallbacks.current.onRead(signature);
			},
		}),
		[isSideways],
	);
	return <canvas ref={canvasRef} style={{ width: "100%", height: "100%", touchAction: "none" }} />;
}
