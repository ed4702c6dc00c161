/*
 * Draws the money screens' illustrations by handing lists of shapes to `Picture`. Coordinates
 * belong to each picture's own grid, while width and height set the displayed size. Larger
 * drawings share `drawCard`, which scales one card design to the width it is given, and the
 * benefit drawings share a frame with two line colors. Shapes are listed from back to front, so
 * their order matters.
 */
import { box, circle, Picture, type Shape } from "@/components/Picture";

interface Size {
	width?: number;
	height?: number;
}

const CHIP_COLOR = "#DEB96F";

/**
 * Two parallel diagonals rising to the right, the second starting half a size further on. Together
 * they span 1.5 sizes: at size 18, the paths cover 27 units and each line is 4.5 wide.
 */
const drawLawnStripes = (x: number, y: number, size: number): Shape[] => [
	{ path: `M${x} ${y + size}l${size}-${size}`, line: { color: "green--lighter", width: size / 4 } },
	{
		path: `M${x + size / 2} ${y + size}l${size}-${size}`,
		line: { color: "green--lighter", width: size / 4 },
	},
];

/** The business's card, seen from the front. */
const drawCard = (x: number, y: number, width: number): Shape[] => {
	// The design is 148 by 94 units, and each measure is multiplied by this. A width of 220 gives
	// about 1.49, hence a height of about 139.7, which just fits the 140 of `BriskoMoneyCardSVG`.
	const unit = width / 148;
	return [
		{ path: box(x, y, width, 94 * unit, 8 * unit), fill: "greyBlueDark" },
		{ path: box(x + 14 * unit, y + 34 * unit, 22 * unit, 16 * unit, 3 * unit), fill: CHIP_COLOR },
		{
			path: `M${x + 14 * unit} ${y + 72 * unit}h${62 * unit}`,
			line: { color: "greyBlue--light", width: 4 * unit },
		},
		...drawLawnStripes(x + 108 * unit, y + 60 * unit, 18 * unit),
	];
};

/**
 * At a width of 148 the card is drawn at scale 1, from x 36 to 184, centered in the 220 grid. The
 * badge with the tick covers its lower right corner.
 */
export const BriskoMoneyCardSuccessSVG = ({ width = 220, height = 180 }: Size) => (
	<Picture
		grid={[220, 180]}
		width={width}
		height={height}
		shapes={[
			{ path: circle(110, 92, 78), fill: "green--lightest" },
			...drawCard(36, 46, 148),
			{ path: circle(178, 136, 20), fill: "green" },
			{ path: "M169 136l6 7 12-13", line: { color: "white", width: 4 } },
		]}
	/>
);

/** The physical card in full size: its chip has contacts, and there is space for the number below. */
export const BriskoMoneyCardIcon = ({ width, height }: Required<Size>) => (
	<Picture
		grid={[400, 250]}
		width={width}
		height={height}
		shapes={[
			{ path: box(0, 0, 400, 250, 16), fill: "greyBlueDark" },
			{ path: box(20, 28, 52, 38, 7), fill: CHIP_COLOR },
			{ path: "M20 47h18M54 47h18M46 28v38", line: { color: "#B8934A", width: 2, butt: true } },
			...drawLawnStripes(314, 24, 44),
		]}
	/>
);

export const BriskoMoneyCardSVG = ({ width = 220, height = 140 }: Size) => (
	<Picture grid={[220, 140]} width={width} height={height} shapes={drawCard(0, 0, 220)} />
);

/**
 * The sheet ends at y 120. The card, 68 wide and so about 43 high, starts at 74 and ends near 117,
 * below the two rows at 38 and 56.
 */
export const OnboardingContinueSVG = () => (
	<Picture
		grid={[200, 140]}
		width={200}
		height={140}
		shapes={[
			{ path: circle(100, 70, 64), fill: "green--lightest" },
			{ path: box(54, 20, 92, 100, 8), fill: "white" },
			...[38, 56].flatMap((y): Shape[] => [
				{ path: circle(72, y, 6), fill: "green" },
				{ path: `M88 ${y}h42`, line: { color: "greyBlue--light", width: 5 } },
			]),
			...drawCard(66, 74, 68),
		]}
	/>
);

/**
 * The white disc is 4 units larger in radius than the blue one, which leaves a ring between the
 * clock and the card. The hands meet at the clock's center, 150, 98.
 */
export const OnboardingIncompleteSVG = () => (
	<Picture
		grid={[200, 140]}
		width={200}
		height={140}
		shapes={[
			{ path: circle(100, 70, 64), fill: "greyBlue--lightest" },
			...drawCard(46, 36, 108),
			{ path: circle(150, 98, 22), fill: "white" },
			{ path: circle(150, 98, 18), fill: "blue" },
			{ path: "M150 88v10l7 5", line: { color: "white", width: 3 } },
		]}
	/>
);

/** A small line drawing beside a benefit of the account. */
const BenefitDrawing = ({
	width = 47.6,
	height = 30.8,
	lines,
	accent,
	testID,
}: Size & { lines: string; accent: string; testID: string }) => (
	<Picture
		grid={[68, 44]}
		width={width}
		height={height}
		testID={testID}
		shapes={[
			{ path: lines, line: { color: "heading", width: 3 } },
			{ path: accent, line: { color: "green", width: 3 } },
		]}
	/>
);

/**
 * An omitted width or height falls back to `BenefitDrawing`'s defaults, 0.7 of the 68 by 44 grid.
 */
export const FreeInstantPayoutsSVG = (size: Size) => (
	<BenefitDrawing
		{...size}
		testID="free-instant-payouts-svg"
		lines={circle(34, 22, 18)}
		accent="M40 16c-2-3-12-4-12 2 0 7 13 2 13 9 0 6-12 5-14 1M34 9v26"
	/>
);

/**
 * Both arrowheads have their tips at x 54, where the first and third lines end.
 */
export const ExpressTransferSVG = (size: Size) => (
	<BenefitDrawing
		{...size}
		testID="express-transfer-svg"
		lines="M26 12h28M18 22h22M26 32h28"
		accent="M46 4l8 8-8 8M46 24l8 8-8 8"
	/>
);

export const CashCardSVG = (size: Size) => (
	<BenefitDrawing
		{...size}
		testID="cash-card-svg"
		lines="M12 8h44a4 4 0 0 1 4 4v20a4 4 0 0 1-4 4h-44a4 4 0 0 1-4-4v-20a4 4 0 0 1 4-4z"
		accent="M8 17h52M16 28h10"
	/>
);

/** A card in a list, so small that it has its own proportions and brighter stripes. */
export const MoneyCardSVG = () => (
	<Picture
		grid={[37, 25]}
		width={37}
		height={25}
		shapes={[
			{ path: box(0, 0, 37, 25, 2), fill: "#012939" },
			{ path: box(7, 9, 6, 4, 1), fill: CHIP_COLOR },
			{ path: "M27 25l10-10M32 25l5-5", line: { color: "#84EA00", width: 3, butt: true } },
		]}
	/>
);
