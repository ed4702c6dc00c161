import { File, Paths } from "expo-file-system";
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { PixelRatio, View } from "react-native";
import Svg, { Path, Image as SvgImage } from "react-native-svg";
import { randomUUID } from "../uuid";
import { redraw } from "./redraw";
import {
	ANNOTATED_SIDE,
	type DrawnPictureProps,
	fitInto,
	type LocalFile,
	strokePath,
	strokeWidth,
} from "./types";

/**
 * The drawing is laid out at the size of its export and scaled down for display: iPhones export it at the size
 * of its view, whatever size is asked for. They also ignore a photo's orientation, so an upright copy is
 * drawn.
 */
export function DrawnPicture({ ref, uri, strokes, picture, ...shown }: DrawnPictureProps) {
	const drawingRef = useRef<Svg>(null);
	const [uprightUri, setUprightUri] = useState<string>();
	const size = fitInto(picture, ANNOTATED_SIDE);
	const exportSize = {
		width: size.width / PixelRatio.get(),
		height: size.height / PixelRatio.get(),
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: each picture once
	useEffect(() => {
		let isCurrent = true;
		const show = (address: string) => isCurrent && setUprightUri(address);
		redraw(uri, size).then(
			(jpegCopy) => show(jpegCopy.uri),
			() => show(uri),
		);
		return () => {
			isCurrent = false;
		};
	}, [uri]);

	const save = async (): Promise<LocalFile> => {
		const data = await new Promise<string>((resolve, reject) =>
			drawingRef.current && uprightUri
				? drawingRef.current.toDataURL(resolve)
				: reject(new Error("The picture isn't there")),
		);
		const pngFile = new File(Paths.cache, `${randomUUID()}.png`);
		// As a JPEG it is a tenth of the size, which matters on a slow connection.
		const jpegCopy = await pngFile
			.write(data, { encoding: "base64" })
			.then(() => redraw(pngFile.uri, size, 0.9))
			.finally(() => pngFile.exists && pngFile.delete());
		return {
			...size,
			uri: jpegCopy.uri,
			fileName: `photo_${Date.now()}.jpg`,
			type: "image/jpeg",
			fileSize: new File(jpegCopy.uri).size ?? undefined,
		};
	};
	useImperativeHandle(ref, () => ({ save }));
	return (
		<View style={shown}>
			<View
				style={{
					...exportSize,
					position: "absolute",
					transform: [{ scale: shown.width / exportSize.width }],
					transformOrigin: "top left",
				}}
			>
				<Svg ref={drawingRef} {...exportSize} viewBox={`0 0 ${shown.width} ${shown.height}`}>
					{uprightUri ? <SvgImage href={uprightUri} {...shown} /> : null}
					{strokes.map((stroke, index) => (
						<Path
							key={index}
							d={strokePath(stroke, shown)}
							stroke={stroke.color}
							strokeWidth={strokeWidth(shown)}
							strokeLinecap="round"
							strokeLinejoin="round"
							fill="none"
						/>
					))}
				</Svg>
			</View>
		</View>
	);
}
