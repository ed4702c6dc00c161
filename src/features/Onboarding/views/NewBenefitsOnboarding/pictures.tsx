/*
 * Draws the illustrations of the slides from lists of shapes, without image files. Small helpers
 * return one shape or a few, the lists combine them, and `createIllustration` turns each list into
 * a component that needs only a size. The lists rely on later shapes covering earlier ones, so
 * their order matters: a panel has to come before the bars and badges that lie on it.
 */
import { box, circle, Picture, type Shape } from "@/components/Picture";

/**
 * The coordinates below are units of this grid, not px. An illustration shown at 160 px draws each
 * unit half a px wide.
 */
const GRID_SIZE = 320;

/**
 * Derived from `Shape`, so it follows the colours that `Picture` accepts.
 */
type Fill = Shape["fill"];
/**
 * A bar 8 units high in place of a written line, so the pictures hold no words to translate.
 */
const textLine = (x: number, y: number, width: number, fill: Fill = "greyBlue--light"): Shape => ({
	path: box(x, y, width, 8, 4),
	fill,
});
/**
 * The border is a larger box beneath the white one. It sticks out by 2 on each side, hence the 4
 * added to width and height: `sheet(92, 30, 136, 260)` has its white box from 92 to 228 across and
 * its border from 90 to 230. In the other order the border's box would cover the white.
 */
const sheet = (x: number, y: number, width: number, height: number): Shape[] => [
	{ path: box(x - 2, y - 2, width + 4, height + 4, 14), fill: "greyBlue--light" },
	{ path: box(x, y, width, height, 12), fill: "white" },
];
/**
 * The tick is drawn from the centre of the circle: it starts 8 to the left, goes down 6, then up
 * 12, and ends 9 to the right. With the centre at (246, 50) it runs from (238, 50) through (244,
 * 56) to (255, 44), well within the radius of 18.
 */
const checkmarkBadge = (x: number, y: number, fill: Fill): Shape[] => [
	{ path: circle(x, y, 18), fill },
	{ path: `M${x - 8} ${y}l6 6 11-12`, line: { color: "white", width: 4 } },
];

interface IllustrationProps {
	/** The width and height in px. */
	size: number;
}

/**
 * The shapes and the label are fixed when the module loads, so the component has the `size` prop
 * alone and fits the `Illustration` prop in `slides.tsx`. Width and height get the same value
 * because the grid is square.
 */
const createIllustration = (shapes: readonly Shape[], accessibilityLabel?: string) =>
	function Illustration({ size }: IllustrationProps) {
		return (
			<Picture
				shapes={shapes}
				grid={[GRID_SIZE, GRID_SIZE]}
				width={size}
				height={size}
				accessibilityLabel={accessibilityLabel}
			/>
		);
	};

/** Client, calendar and money in one place. */
export const CoreValueSvg = createIllustration([
	...sheet(92, 30, 136, 260),
	textLine(108, 52, 64, "heading"),
	{ path: box(108, 76, 104, 54, 8), fill: "green--lightest" },
	{ path: circle(130, 103, 13), fill: "green" },
	textLine(152, 92, 48, "green--dark"),
	textLine(152, 107, 34),
	{ path: box(108, 140, 104, 54, 8), fill: "blue--lightest" },
	{ path: box(118, 154, 24, 26, 4), fill: "blue" },
	textLine(152, 156, 48, "blue"),
	textLine(152, 171, 34),
	{ path: box(108, 204, 104, 30, 8), fill: "greyBlue--light" },
	{ path: box(108, 246, 104, 30, 8), fill: "green" },
	textLine(140, 257, 40, "white"),
]);

/** A quote whose extras can be ticked. */
export const QuotingSvg = createIllustration([
	...sheet(62, 40, 196, 240),
	textLine(82, 64, 84, "heading"),
	textLine(82, 82, 124),
	...[112, 152, 192].flatMap((y, rowIndex): Shape[] => [
		{ path: box(82, y, 156, 30, 6), fill: rowIndex === 1 ? "green--lightest" : "blue--lightest" },
		{ path: box(92, y + 8, 14, 14, 3), fill: rowIndex === 2 ? "white" : "green" },
		textLine(116, y + 11, 56, rowIndex === 1 ? "green--dark" : "greyBlue--light"),
		textLine(204, y + 11, 24, "heading"),
	]),
	textLine(82, 246, 44, "heading"),
	textLine(188, 246, 50, "heading"),
	...checkmarkBadge(246, 50, "green"),
]);

/** Messages that go out by themselves. */
export const AutoCommsQuotingSvg = createIllustration(
	[
		{ path: "M70 112v24l24-24z", fill: "green" },
		{ path: box(46, 54, 172, 64, 16), fill: "green" },
		textLine(66, 76, 122, "white"),
		textLine(66, 92, 84, "white"),
		{ path: "M250 186v22l-24-22z", fill: "white" },
		{ path: box(102, 140, 172, 52, 16), fill: "white" },
		textLine(122, 162, 112),
		{ path: "M70 272v22l24-22z", fill: "green" },
		{ path: box(46, 214, 172, 64, 16), fill: "green" },
		textLine(66, 236, 96, "white"),
		textLine(66, 252, 122, "white"),
		{ path: circle(252, 82, 26), fill: "blue" },
		{ path: "M252 66v17l11 8", line: { color: "white", width: 5 } },
	],
	"Automatic Communication Quoting Image",
);

/** Where to go, what to do, and what is done already. */
export const JobDetailsSvg = createIllustration([
	...sheet(56, 44, 208, 232),
	{ path: box(56, 44, 208, 84, 12), fill: "green--lightest" },
	{ path: "M56 104l70-36 52 40 86-44", line: { color: "white", width: 12, butt: true } },
	{ path: "M160 106c-16-20-22-28-22-38a22 22 0 0 1 44 0c0 10-6 18-22 38z", fill: "blue" },
	{ path: circle(160, 67, 8), fill: "white" },
	textLine(76, 146, 104, "heading"),
	...[172, 204, 236].flatMap((y, rowIndex): Shape[] => [
		{ path: circle(86, y + 8, 9), fill: rowIndex < 2 ? "green" : "greyBlue--light" },
		textLine(106, y + 4, [96, 120, 78][rowIndex] ?? 0),
	]),
]);

/** A phone that announces a new request. */
export const NotificationSvg = createIllustration([
	{ path: box(96, 30, 128, 260, 24), fill: "heading" },
	{ path: box(103, 37, 114, 246, 18), fill: "blue--lightest" },
	{ path: box(46, 86, 228, 62, 14), fill: "white" },
	{ path: box(60, 101, 32, 32, 8), fill: "green" },
	textLine(106, 102, 84, "heading"),
	textLine(106, 120, 138),
	{ path: box(66, 160, 188, 52, 14), fill: "white" },
	{ path: box(78, 172, 28, 28, 7), fill: "blue" },
	textLine(118, 174, 66, "heading"),
	textLine(118, 190, 104),
	{ path: circle(268, 84, 14), fill: "base-orange--500" },
]);

/**
 * The stripes are 24 wide and start 48 apart, so the gaps are as wide as the stripes. Each one
 * leans 40 to the left on its way down: the one with index 1 spans 8 to 32 at the top and -32 to
 * -8 at the bottom. `Texture` draws them with the panel's own width and height, which are seldom
 * equal, so the slant on screen depends on the panel.
 */
const stripes: Shape[] = Array.from({ length: 8 }, (_, index) => ({
	path: `M${index * 48 - 40} 0h24l-40 ${GRID_SIZE}h-24z`,
	fill: "green--lightest",
}));

/** Mown stripes, behind every illustration. */
export const Texture = ({ width, height }: { width: number; height: number }) => (
	<Picture shapes={stripes} grid={[GRID_SIZE, GRID_SIZE]} width={width} height={height} stretched />
);
