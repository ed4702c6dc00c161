import { View } from "react-native";
import { box, circle, Picture, type Shape } from "@/components/Picture";
import type { Keyframe } from "./keyframes";
import { Loop } from "./Loop";

const GRID_SIZE = 320;

const phone: Shape[] = [
	{ path: circle(160, 160, 150), fill: "blue--lightest" },
	{ path: box(96, 104, 128, 206, 22), fill: "heading" },
	{ path: box(103, 111, 114, 192, 16), fill: "white" },
	{ path: box(122, 250, 76, 30, 8), fill: "green" },
	{ path: box(144, 261, 32, 8, 4), fill: "white" },
];

const waves: Shape[] = [10, 20, 30].map((radius) => ({
	path: `M${160 - radius} ${206 - radius / 2}a${radius * 1.15} ${radius * 1.15} 0 0 1 ${radius * 2} 0`,
	line: { color: "green", width: 5 },
}));

const card: Shape[] = [
	{ path: box(98, 34, 124, 78, 10), fill: "blue" },
	{ path: box(98, 50, 124, 14, 0), fill: "blue--dark" },
	{ path: box(110, 76, 22, 16, 4), fill: "base-orange--500" },
	{ path: box(172, 84, 38, 7, 3.5), fill: "blue--light" },
];

const tick: Shape[] = [
	{ path: circle(160, 196, 32), fill: "green" },
	{ path: "M146 196l10 11 19-21", line: { color: "white", width: 7 } },
];

const cardMotion: Keyframe[] = [
	{ time: 0, y: -0.075 },
	{ time: 0.1, y: -0.075 },
	{ time: 0.32, y: 0.106 },
	{ time: 0.66, y: 0.106 },
	{ time: 0.88, y: -0.075 },
	{ time: 1, y: -0.075 },
];
const wavesMotion: Keyframe[] = [
	{ time: 0, opacity: 1 },
	{ time: 0.36, opacity: 1 },
	{ time: 0.42, opacity: 0 },
	{ time: 0.92, opacity: 0 },
	{ time: 1, opacity: 1 },
];
const tickMotion: Keyframe[] = [
	{ time: 0, opacity: 0 },
	{ time: 0.4, opacity: 0 },
	{ time: 0.46, opacity: 1 },
	{ time: 0.88, opacity: 1 },
	{ time: 0.94, opacity: 0 },
	{ time: 1, opacity: 0 },
];

interface TapToPayAnimationProps {
	/** The side of the square animation. */
	size: number;
	accessibilityLabel?: string;
}

/** An animation of a card that is held to a phone to pay. */
export function TapToPayAnimation({ size, accessibilityLabel }: TapToPayAnimationProps) {
	const renderShapes = (shapes: Shape[]) => (
		<Picture shapes={shapes} grid={[GRID_SIZE, GRID_SIZE]} width={size} height={size} />
	);
	return (
		<View
			accessible={Boolean(accessibilityLabel)}
			accessibilityRole={accessibilityLabel ? "image" : undefined}
			accessibilityLabel={accessibilityLabel}
			style={{ width: size, height: size }}
		>
			{renderShapes(phone)}
			<Loop keyframes={wavesMotion} size={size}>
				{renderShapes(waves)}
			</Loop>
			<Loop keyframes={tickMotion} size={size}>
				{renderShapes(tick)}
			</Loop>
			<Loop keyframes={cardMotion} size={size}>
				{renderShapes(card)}
			</Loop>
		</View>
	);
}
