import { View } from "react-native";
import { box, circle, Picture, type Shape } from "@/components/Picture";
import { Loop } from "./Loop";
import type { Moment } from "./moments";

const SIDE = 320;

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

const cardComes: Moment[] = [
	{ at: 0, y: -0.075 },
	{ at: 0.1, y: -0.075 },
	{ at: 0.32, y: 0.106 },
	{ at: 0.66, y: 0.106 },
	{ at: 0.88, y: -0.075 },
	{ at: 1, y: -0.075 },
];
const phoneListens: Moment[] = [
	{ at: 0, opacity: 1 },
	{ at: 0.36, opacity: 1 },
	{ at: 0.42, opacity: 0 },
	{ at: 0.92, opacity: 0 },
	{ at: 1, opacity: 1 },
];
const phoneAgrees: Moment[] = [
	{ at: 0, opacity: 0 },
	{ at: 0.4, opacity: 0 },
	{ at: 0.46, opacity: 1 },
	{ at: 0.88, opacity: 1 },
	{ at: 0.94, opacity: 0 },
	{ at: 1, opacity: 0 },
];

interface TapToPayFilmProps {
	/** The side of the square animation. */
	size: number;
	accessibilityLabel?: string;
}

/** An animation of a card that is held to a phone to pay. */
export function TapToPayFilm({ size, accessibilityLabel }: TapToPayFilmProps) {
	const draw = (shapes: Shape[]) => (
		<Picture shapes={shapes} grid={[SIDE, SIDE]} width={size} height={size} />
	);
	return (
		<View
			accessible={Boolean(accessibilityLabel)}
			accessibilityRole={accessibilityLabel ? "image" : undefined}
			accessibilityLabel={accessibilityLabel}
			style={{ width: size, height: size }}
		>
			{draw(phone)}
			<Loop moments={phoneListens} size={size}>
				{draw(waves)}
			</Loop>
			<Loop moments={phoneAgrees} size={size}>
				{draw(tick)}
			</Loop>
			<Loop moments={cardComes} size={size}>
				{draw(card)}
			</Loop>
		</View>
	);
}
