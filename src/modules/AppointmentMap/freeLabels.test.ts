import { freeLabels, type PinBox } from "./freeLabels";

const pin = (key: string, longitude: number, isFocused = false): PinBox => ({
	key,
	latitude: 43.6,
	longitude,
	width: 34,
	height: 34,
	labelWidth: 84,
	isFocused,
});

// At zoom 13 a thousandth of a degree is some 6 points.
const neighbours = [pin("first", -116.2), pin("second", -116.19), pin("far", -116.1)];

test("a label shows only where it covers neither a pin nor another label", () => {
	expect([...freeLabels(neighbours, 13)]).toEqual(["second", "far"]);
	expect([...freeLabels(neighbours, 16)]).toEqual(["first", "second", "far"]);
});

test("the chosen pin has its label wherever it stands", () => {
	const chosen = [pin("chosen", -116.2, true), ...neighbours.slice(1)];
	expect([...freeLabels(chosen, 13)]).toEqual(["chosen", "far"]);
});
