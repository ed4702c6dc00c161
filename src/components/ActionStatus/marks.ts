/**
 * Builds two Lottie animations as plain objects, a tick and an exclamation mark, each in a ring.
 * Small helpers make the values and paths, and one function puts them into a single layer that
 * differs only in name, colour and sign.
 */
type Point = readonly [x: number, y: number];
/**
 * Each part runs from 0 to 1, so a green of 0.44 is about 112 of 255.
 */
type Colour = readonly [red: number, green: number, blue: number, opacity: number];

const still = (k: unknown) => ({ a: 0, k });
const line = (...points: Point[]) => {
	const straight = points.map(() => [0, 0]);
	return { ty: "sh", ks: still({ i: straight, o: straight, v: points, c: false }) };
};
/**
 * The layer's scale of 133.33 % turns the diameter of 30 into 40, and the stroke of 3.75 into 5.
 */
const ring = { ty: "el", d: 1, p: still([0, 0]), s: still([30, 30]) };
/** Animates the lines from a quarter of their length to the whole. */
const drawnIn = {
	ty: "tm",
	s: still(0),
	e: {
		a: 1,
		k: [
			{ t: 0, s: [25], o: { x: [0.2], y: [0] }, i: { x: [0.2], y: [1] } },
			{ t: 55, s: [100] },
		],
	},
	o: still(0),
	m: 1,
};

/** A ring with a sign in it, as a Lottie animation. Its lines are 5 wide on a grid of 48. */
const mark = (nm: string, colour: Colour, sign: readonly object[]) => ({
	v: "5.6.6",
	fr: 60,
	ip: 0,
	op: 80,
	w: 48,
	h: 48,
	nm,
	ddd: 0,
	assets: [],
	layers: [
		{
			ddd: 0,
			ind: 1,
			ty: 4,
			nm,
			sr: 1,
			ks: {
				o: still(100),
				r: still(0),
				p: still([24, 24, 0]),
				a: still([0, 0, 0]),
				s: still([133.33, 133.33, 100]),
			},
			ao: 0,
			shapes: [
				{
					ty: "gr",
					it: [
						ring,
						...sign,
						drawnIn,
						{ ty: "st", c: still(colour), o: still(100), w: still(3.75), lc: 2, lj: 2 },
						{
							ty: "tr",
							p: still([0, 0]),
							a: still([0, 0]),
							s: still([100, 100]),
							r: still(0),
							o: still(100),
							sk: still(0),
							sa: still(0),
						},
					],
				},
			],
			ip: 0,
			op: 80,
			st: 0,
			bm: 0,
		},
	],
});

export const successMark = mark(
	"success",
	[0, 0.44, 0.235, 1],
	[line([-5.5, 0.5], [-1.5, 4.5], [5.5, -3.5])],
);
/**
 * The second line is only 0.01 long. The stroke's round caps make it a dot; without any length it
 * might not be drawn.
 */
export const failureMark = mark(
	"failure",
	[0.84, 0.26, 0.12, 1],
	[line([0, -7], [0, 1]), line([0, 7], [0, 7.01])],
);
