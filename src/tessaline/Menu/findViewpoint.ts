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
export type MenuPosition = ({ top: number } | { bottom: number }) &
	({ left: number } | { right: number });

/** How far the menu may extend past the activator's centre. */
const MAX_OVERLAP = 36;

/** Places the menu above or below the activator, and to its left or right, wherever there is enough space. */
export function findViewpoint(
	{ windowHeight, windowWidth, headerHeight }: Screen,
	{ x, y, width, height }: Activator,
	{ menu }: { menu: { width: number } },
): MenuPosition {
	const midline = (windowHeight - headerHeight) / 2 + headerHeight;
	const vertical = y + height > midline ? { bottom: windowHeight - y } : { top: y + height };

	const centre = x + width / 2;
	const opensRight = centre < windowWidth / 2;
	const nearSide = opensRight ? "left" : "right";
	const farSide = opensRight ? "right" : "left";
	const activatorEdge = opensRight ? x : windowWidth - x - width;
	const menuStart = (opensRight ? centre : windowWidth - centre) - MAX_OVERLAP;
	if (menuStart + menu.width > windowWidth) return { ...vertical, [farSide]: 0 } as MenuPosition;
	return { ...vertical, [nearSide]: menuStart < 0 ? 0 : activatorEdge } as MenuPosition;
}
