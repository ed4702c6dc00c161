import { useImperativeHandle, useRef } from "react";
import SignatureView, { type SignatureViewRef } from "react-native-signature-canvas";
import type { SignatureCanvasProps } from "./types";

/** Hides the buttons, borders and shadows of the library's page. */
const bare = `
	html, body, .m-signature-pad { background: transparent; }
	.m-signature-pad, .m-signature-pad--body { border: none; box-shadow: none; margin: 0; }
	.m-signature-pad--body canvas { border-radius: 0; box-shadow: none; }
	.m-signature-pad--footer { display: none; }
`;
const seeThrough = { backgroundColor: "transparent" };

export function SignatureCanvas({
	ref,
	isTurned,
	penColor,
	onBegin,
	onRead,
}: SignatureCanvasProps) {
	const view = useRef<SignatureViewRef>(null);
	useImperativeHandle(
		ref,
		() => ({
			clear: () => view.current?.clearSignature(),
			read: () => view.current?.readSignature(),
		}),
		[],
	);
	return (
		<SignatureView
			ref={view}
			rotated={isTurned}
			trimWhitespace
			imageType="image/png"
			penColor={penColor}
			webStyle={bare}
			style={seeThrough}
			webviewContainerStyle={seeThrough}
			onBegin={onBegin}
			onOK={onRead}
			onEmpty={() => onRead()}
		/>
	);
}
