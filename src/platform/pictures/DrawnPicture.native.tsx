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
	const drawing = useRef<Svg>(null);
	const [upright, setUpright] = useState<string>();
	const size = fitInto(picture, ANNOTATED_SIDE);
	const points = {
		width: size.width / PixelRatio.get(),
		height: size.height / PixelRatio.get(),
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: each picture once
	useEffect(() => {
		let isCurrent = true;
		const show = (address: string) => isCurrent && setUpright(address);
		redraw(uri, size).then(
			(copy) => show(copy.uri),
			() => show(uri),
		);
		return () => {
			isCurrent = false;
		};
	}, [uri]);

	const save = async (): Promise<LocalFile> => {
		const data = await new Promise<string>((resolve, reject) =>
			drawing.current && upright
				? drawing.current.toDataURL(resolve)
				: reject(new Error("The picture isn't there")),
		);
		const whole = new File(Paths.cache, `${randomUUID()}.png`);
		// As a JPEG it is a tenth of the size, which matters on a slow connection.
		const copy = await whole
			.write(data, { encoding: "base64" })
			.then(() => redraw(whole.uri, size, 0.9))
			.finally(() => whole.exists && whole.delete());
		return {
			...size,
			uri: copy.uri,
			fileName: `photo_${Date.now()}.jpg`,
			type: "image/jpeg",
			fileSize: new File(copy.uri).size ?? undefined,
		};
	};
	useImperativeHandle(ref, () => ({ save }));
	return (
		<View style={shown}>
			<View
				style={{
					...points,
					position: "absolute",
					transform: [{ scale: shown.width / points.width }],
					transformOrigin: "top left",
				}}
			>
				<Svg ref={drawing} {...points} viewBox={`0 0 ${shown.width} ${shown.height}`}>
					{upright ? <SvgImage href={upright} {...shown} /> : null}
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
