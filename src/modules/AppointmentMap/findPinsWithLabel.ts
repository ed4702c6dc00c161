/** The area of a pin and its label, in points from the marked position. */
export interface PinBox {
	key: string;
	latitude: number;
	longitude: number;
	/** The pin is above and to the left of its position, the label to the right. */
	width: number;
	height: number;
	labelWidth: number;
	isFocused: boolean;
}

interface Box {
	left: number;
	top: number;
	right: number;
	bottom: number;
}

const doOverlap = (a: Box, b: Box) =>
	a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

/** The position on a map of the whole world at this zoom, in points (Web Mercator). */
function project({ latitude, longitude }: PinBox, zoom: number) {
	const worldSize = 256 * 2 ** zoom;
	const sine = Math.sin((latitude * Math.PI) / 180);
	return {
		x: (longitude / 360 + 0.5) * worldSize,
		y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * worldSize,
	};
}

/**
 * The keys of the pins whose label covers neither a pin nor an earlier label. The focused pin always has its label.
 */
export function findPinsWithLabel(pins: readonly PinBox[], zoom: number): Set<string> {
	const pinAreas = pins.map((pin) => {
		const { x, y } = project(pin, zoom);
		const top = y - pin.height;
		const icon: Box = { left: x - pin.width, top, right: x, bottom: y };
		const label: Box = { left: x, top, right: x + pin.labelWidth, bottom: y };
		return { pin, icon, label };
	});
	const focusedPins = pinAreas.filter(({ pin }) => pin.isFocused);
	const otherPins = pinAreas.filter(({ pin }) => !pin.isFocused);

	const visibleLabels: Box[] = [];
	const pinsWithLabel = new Set<string>();
	for (const { pin, label } of [...focusedPins, ...otherPins]) {
		const coversPin = pinAreas.some((area) => area.pin !== pin && doOverlap(area.icon, label));
		const coversLabel = visibleLabels.some((visibleLabel) => doOverlap(visibleLabel, label));
		if (!pin.isFocused && (coversPin || coversLabel)) continue;
		pinsWithLabel.add(pin.key);
		visibleLabels.push(label);
	}
	return pinsWithLabel;
}
