/** A point by its distance along the streets and across them. The streets are tilted in the picture. */
export type StreetPoint = readonly [along: number, across: number];

const TILT = (-28 * Math.PI) / 180;
/** Where the point `[0, 0]` is in the picture. */
const ORIGIN_X = 260;
const ORIGIN_Y = 400;

export const toPicturePoint = ([along, across]: StreetPoint): [x: number, y: number] => [
	ORIGIN_X + along * Math.cos(TILT) - across * Math.sin(TILT),
	ORIGIN_Y + along * Math.sin(TILT) + across * Math.cos(TILT),
];

/** The path of an area with these corners. */
export function area(...corners: StreetPoint[]): string {
	const picturePoints = corners.map((corner) => {
		const [x, y] = toPicturePoint(corner);
		return `${Math.round(x)} ${Math.round(y)}`;
	});
	return `M${picturePoints.join("L")}z`;
}

/** The path of a rectangle whose sides are parallel to the streets. */
export const rectangle = (along: number, across: number, width: number, depth: number): string =>
	area(
		[along, across],
		[along + width, across],
		[along + width, across + depth],
		[along, across + depth],
	);
