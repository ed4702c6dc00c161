type Point = readonly [x: number, y: number];
type Colour = readonly [red: number, green: number, blue: number, opacity: number];

// The keys are those of Lottie's files: `ty` is a shape's type, `ks` a transformation, `a` and `k` say whether a value
// is animated and what it is, and the times (`t`, `ip`, `op`, `st`) are counted in frames.

const constant = (k: unknown) => ({ a: 0, k });
const createPath = (...points: Point[]) => {
	const noCurves = points.map(() => [0, 0]);
	return { ty: "sh", ks: constant({ i: noCurves, o: noCurves, v: points, c: false }) };
};
const ringShape = { ty: "el", d: 1, p: constant([0, 0]), s: constant([30, 30]) };
/** Animates the lines from a quarter of their length to the whole. */
const drawEffect = {
	ty: "tm",
	s: constant(0),
	e: {
		a: 1,
		k: [
			{ t: 0, s: [25], o: { x: [0.2], y: [0] }, i: { x: [0.2], y: [1] } },
			{ t: 55, s: [100] },
		],
	},
	o: constant(0),
	m: 1,
};

/** A ring with a symbol in it, as a Lottie animation. Its lines are 5 wide on a grid of 48. */
const createStatusAnimation = (name: string, colour: Colour, symbol: readonly object[]) => ({
	v: "5.6.6",
	fr: 60,
	ip: 0,
	op: 80,
	w: 48,
	h: 48,
	nm: name,
	ddd: 0,
	assets: [],
	layers: [
		{
			ddd: 0,
			ind: 1,
			ty: 4,
			nm: name,
			sr: 1,
			ks: {
				o: constant(100),
				r: constant(0),
				p: constant([24, 24, 0]),
				a: constant([0, 0, 0]),
				s: constant([133.33, 133.33, 100]),
			},
			ao: 0,
			shapes: [
				{
					ty: "gr",
					it: [
						ringShape,
						...symbol,
						drawEffect,
						{ ty: "st", c: constant(colour), o: constant(100), w: constant(3.75), lc: 2, lj: 2 },
						{
							ty: "tr",
							p: constant([0, 0]),
							a: constant([0, 0]),
							s: constant([100, 100]),
							r: constant(0),
							o: constant(100),
							sk: constant(0),
							sa: constant(0),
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

export const successAnimation = createStatusAnimation(
	"success",
	[0, 0.44, 0.235, 1],
	[createPath([-5.5, 0.5], [-1.5, 4.5], [5.5, -3.5])],
);
export const failureAnimation = createStatusAnimation(
	"failure",
	[0.84, 0.26, 0.12, 1],
	[createPath([0, -7], [0, 1]), createPath([0, 7], [0, 7.01])],
);
