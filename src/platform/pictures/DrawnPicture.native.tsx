import { File, Paths } from "expo-file-system";
import { useImperativeHandle, useRef } from "react";
import { Image } from "react-native";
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

export function DrawnPicture({ ref, uri, strokes, ...shown }: DrawnPictureProps) {
	const drawing = useRef<Svg>(null);
	const save = async (): Promise<LocalFile> => {
		const size = fitInto(await Image.getSize(uri), ANNOTATED_SIDE);
		const data = await new Promise<string>((resolve, reject) =>
			drawing.current
				? drawing.current.toDataURL(resolve, size)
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
		<Svg ref={drawing} {...shown} viewBox={`0 0 ${shown.width} ${shown.height}`}>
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
	);
}
