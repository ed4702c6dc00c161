import type { ReactNode } from "react";
import type { Animated } from "react-native";

export interface DragProps {
	/** How far the finger has moved along each axis; a drag keeps to the one it began with. */
	x: Animated.Value;
	y: Animated.Value;
	onMoveDown: (distance: number) => void;
	/** Speed in points a second. */
	onEnd: (axis: "x" | "y", distance: number, speed: number) => void;
	children: ReactNode;
}
