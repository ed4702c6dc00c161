import { useImperativeHandle } from "react";
import { readPicture } from "./redraw.web";
import {
	ANNOTATED_SIDE,
	type DrawnPictureProps,
	fitInto,
	type LocalFile,
	type Stroke,
	strokePath,
	strokeWidth,
} from "./types";

async function saveWithStrokes(uri: string, strokes: readonly Stroke[]): Promise<LocalFile> {
	const picture = await readPicture(uri);
	const size = fitInto(
		{ width: picture.naturalWidth, height: picture.naturalHeight },
		ANNOTATED_SIDE,
	);
	const { width, height } = size;
	const canvas = new OffscreenCanvas(width, height);
	const context = canvas.getContext("2d");
	if (!context) throw new Error("The browser can't draw");
	context.drawImage(picture, 0, 0, width, height);
	context.lineWidth = strokeWidth(size);
	context.lineCap = "round";
	context.lineJoin = "round";
	for (const stroke of strokes) {
		context.strokeStyle = stroke.color;
		context.stroke(new Path2D(strokePath(stroke, size)));
	}
	const file = await canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
	return {
		...size,
		uri: URL.createObjectURL(file),
		fileName: `photo_${Date.now()}.jpg`,
		type: file.type,
		fileSize: file.size,
		file,
	};
}

export function DrawnPicture({ ref, uri, strokes, picture: _, ...size }: DrawnPictureProps) {
	useImperativeHandle(ref, () => ({ save: () => saveWithStrokes(uri, strokes) }), [uri, strokes]);
	return (
		<svg {...size} aria-hidden style={{ display: "block" }}>
			<image href={uri} {...size} />
			{strokes.map((stroke, index) => (
				<path
					key={index}
					d={strokePath(stroke, size)}
					stroke={stroke.color}
					strokeWidth={strokeWidth(size)}
					strokeLinecap="round"
					strokeLinejoin="round"
					fill="none"
				/>
			))}
		</svg>
	);
}
