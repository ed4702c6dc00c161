import { File, Paths } from "expo-file-system";
import { useImperativeHandle, useRef } from "react";
import { PixelRatio, View } from "react-native";
import Svg, { Path, Image as SvgImage } from "react-native-svg";
import { randomUUID } from "../uuid";
import {
	ANNOTATED_SIDE,
	type DrawnPictureProps,
	fitInto,
	type LocalFile,
	strokePath,
	strokeWidth,
} from "./types";

/**
 * It is laid out as large as its copy will be, and made smaller to be shown: iPhones export a drawing at the size of
 * its view, whatever other size they are asked for.
 */
export function DrawnPicture({ ref, uri, strokes, picture, ...shown }: DrawnPictureProps) {
	const drawing = useRef<Svg>(null);
	const size = fitInto(picture, ANNOTATED_SIDE);
	const points = {
		width: size.width / PixelRatio.get(),
		height: size.height / PixelRatio.get(),
	};
	const save = async (): Promise<LocalFile> => {
		const data = await new Promise<string>((resolve, reject) =>
			drawing.current
				? drawing.current.toDataURL(resolve)
				: reject(new Error("The picture is gone")),
		);
		const file = new File(Paths.cache, `${randomUUID()}.png`);
		file.write(data, { encoding: "base64" });
		return {
			...size,
			uri: file.uri,
			fileName: `photo_${Date.now()}.png`,
			type: "image/png",
			fileSize: file.size ?? undefined,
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
					<SvgImage href={uri} {...shown} />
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
