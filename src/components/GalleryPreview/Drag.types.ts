import type { ReactNode } from "react";
import type { Animated } from "react-native";

export interface DragProps {
	/** The finger's distance along each axis. A drag stays on the axis on which it began. */
	x: Animated.Value;
	y: Animated.Value;
	/** A drag up or down has begun. */
	onPull: () => void;
	/** `speed` is in points per second. */
	onEnd: (axis: "x" | "y", distance: number, speed: number) => void;
	children: ReactNode;
}
