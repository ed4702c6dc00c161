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

/** The menu's distances from the screen's edges. */
export type Viewpoint = ({ top: number } | { bottom: number }) &
	({ left: number } | { right: number });

/** How far the menu may extend past the activator's centre. */
const overlap = 36;

/** Places the menu above or below the activator, and to its left or right, wherever there is enough space. */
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
