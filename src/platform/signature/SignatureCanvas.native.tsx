/*
 * Shows the signing area as the library's page in a transparent view and turns the handle's two
 * calls into calls on that view. `read` only asks for the drawing: the answer comes later through
 * `onOK` with the picture or `onEmpty` without one, and both end in `onRead`.
 */
import { useImperativeHandle, useRef } from "react";
import SignatureView, { type SignatureViewRef } from "react-native-signature-canvas";
import type { SignatureCanvasProps } from "./types";

/** Hides the buttons, borders and shadows of the library's page. */
const pageStyles = `
	html, body, .m-signature-pad { background: transparent; }
	.m-signature-pad, .m-signature-pad--body { border: none; box-shadow: none; margin: 0; }
	.m-signature-pad--body canvas { border-radius: 0; box-shadow: none; }
	.m-signature-pad--footer { display: none; }
`;
const transparentStyle = { backgroundColor: "transparent" };

export function SignatureCanvas({
	ref,
	isSideways,
	penColor,
	onBegin,
	onRead,
}: SignatureCanvasProps) {
	const viewRef = useRef<SignatureViewRef>(null);
	// The view is looked up at each call, so the handle never needs to be rebuilt, and a call
	// before mounting does nothing.
	useImperativeHandle(
		ref,
		() => ({
			clear: () => viewRef.current?.clearSignature(),
			read: () => viewRef.current?.readSignature(),
		}),
		[],
	);
	return (
		<SignatureView
			ref={viewRef}
			rotated={isSideways}
			trimWhitespace
			imageType="image/png"
			penColor={penColor}
			webStyle={pageStyles}
			style={transparentStyle}
			webviewContainerStyle={transparentStyle}
			onBegin={onBegin}
			onOK={onRead}
			onEmpty={() => onRead()}
		/>
	);
}
