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

async function draw(uri: string, strokes: readonly Stroke[]): Promise<LocalFile> {
	const picture = await readPicture(uri);
	const size = fitInto(
		{ width: picture.naturalWidth, height: picture.naturalHeight },
		ANNOTATED_SIDE,
	);
	const { width, height } = size;
	const canvas = new OffscreenCanvas(width, height);
	const pen = canvas.getContext("2d");
	if (!pen) throw new Error("The browser can't draw");
	pen.drawImage(picture, 0, 0, width, height);
	pen.lineWidth = strokeWidth(size);
	pen.lineCap = "round";
	pen.lineJoin = "round";
	for (const stroke of strokes) {
		pen.strokeStyle = stroke.color;
		pen.stroke(new Path2D(strokePath(stroke, size)));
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
	useImperativeHandle(ref, () => ({ save: () => draw(uri, strokes) }), [uri, strokes]);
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
