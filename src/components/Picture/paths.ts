/** A rectangle with rounded corners. */
export const box = (x: number, y: number, width: number, height: number, radius = 0): string => {
	const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
	return [
		`M${x + radius} ${y}h${width - 2 * radius}${corner(radius, radius)}`,
		`v${height - 2 * radius}${corner(-radius, radius)}`,
		`h${2 * radius - width}${corner(-radius, -radius)}`,
		`v${2 * radius - height}${corner(radius, -radius)}z`,
	].join("");
};

export const circle = (x: number, y: number, radius: number): string =>
	`M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
