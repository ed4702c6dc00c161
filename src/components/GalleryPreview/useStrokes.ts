import { useState } from "react";
import type { GestureResponderEvent } from "react-native";
import type { Stroke } from "@/platform/pictures";
import type { Size } from "./sizeOf";

/** The position of a touch, as a share of the picture's width and height. */
const readPoint = ({ nativeEvent }: GestureResponderEvent, { width, height }: Size) => ({
	x: nativeEvent.locationX / width,
	y: nativeEvent.locationY / height,
});

/** The lines that the user draws on a picture, which is shown in the given size. */
export function useStrokes(color: string) {
	const [strokes, setStrokes] = useState<readonly Stroke[]>([]);

	function startStroke(event: GestureResponderEvent, displaySize: Size): void {
		const point = readPoint(event, displaySize);
		// With two points, a tap leaves a dot.
		const stroke = { color, points: [point, point] };
		setStrokes((earlierStrokes) => [...earlierStrokes, stroke]);
	}

	function extendStroke(event: GestureResponderEvent, displaySize: Size): void {
		const point = readPoint(event, displaySize);
		setStrokes((allStrokes) => {
			const lastStroke = allStrokes.at(-1);
			if (!lastStroke) return allStrokes;
			const longerStroke = { ...lastStroke, points: [...lastStroke.points, point] };
			return [...allStrokes.slice(0, -1), longerStroke];
		});
	}

	const undoStroke = () => setStrokes((allStrokes) => allStrokes.slice(0, -1));

	return { strokes, startStroke, extendStroke, undoStroke };
}
