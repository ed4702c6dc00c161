interface Screen {
	windowHeight: number;
	windowWidth: number;
	headerHeight: number;
}

interface Activator {
	x: number;
	y: number;
	width: number;
	height: number;
}

/** Distances from the edges of the screen. */
export type Viewpoint = ({ top: number } | { bottom: number }) &
	({ left: number } | { right: number });

/** How far the menu would reach past the activator's middle. */
const overlap = 36;

/** Above or below the activator, and to the side of it, wherever there is room. */
export function findViewpoint(
	{ windowHeight, windowWidth, headerHeight }: Screen,
	{ x, y, width, height }: Activator,
	{ menu }: { menu: { width: number } },
): Viewpoint {
	const midline = (windowHeight - headerHeight) / 2 + headerHeight;
	const vertical = y + height > midline ? { bottom: windowHeight - y } : { top: y + height };

	const centre = x + width / 2;
	const goesRight = centre < windowWidth / 2;
	const [near, far] = goesRight ? (["left", "right"] as const) : (["right", "left"] as const);
	const start = (goesRight ? centre : windowWidth - centre) - overlap;
	const edge = goesRight ? x : windowWidth - x - width;
	const horizontal =
		start + menu.width > windowWidth ? { [far]: 0 } : { [near]: start < 0 ? 0 : edge };
	return { ...vertical, ...horizontal } as Viewpoint;
}
