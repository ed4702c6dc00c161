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

type Box = readonly [left: number, top: number, right: number, bottom: number];

const overlap = (a: Box, b: Box) => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** The position on a map of the whole world at this zoom, in points. */
function project({ latitude, longitude }: PinBox, zoom: number) {
	const world = 256 * 2 ** zoom;
	const sine = Math.sin((latitude * Math.PI) / 180);
	return {
		x: (longitude / 360 + 0.5) * world,
		y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * world,
	};
}

/** The pins whose label covers neither a pin nor an earlier label. The focused pin always has its label. */
export function freeLabels(pins: readonly PinBox[], zoom: number): Set<string> {
	const placed = pins.map((pin) => {
		const { x, y } = project(pin, zoom);
		const top = y - pin.height;
		const label: Box = [x, top, x + pin.labelWidth, y];
		return { pin, body: [x - pin.width, top, x, y] as Box, label };
	});
	const taken: Box[] = [];
	const free = new Set<string>();
	const focused = placed.filter(({ pin }) => pin.isFocused);
	const others = placed.filter(({ pin }) => !pin.isFocused);
	for (const { pin, label } of [...focused, ...others]) {
		const isFree = !placed.some((other) => other.pin !== pin && overlap(other.body, label));
		if (!pin.isFocused && (!isFree || taken.some((box) => overlap(box, label)))) continue;
		free.add(pin.key);
		taken.push(label);
	}
	return free;
}
