import { findPinsWithLabel, type PinBox } from "./findPinsWithLabel";

const pin = (key: string, longitude: number, isFocused = false): PinBox => ({
	key,
	latitude: 43.6,
	longitude,
	width: 34,
	height: 34,
	labelWidth: 84,
	isFocused,
});

// At zoom 13, a thousandth of a degree is about 6 points.
const neighbours = [pin("first", -116.2), pin("second", -116.19), pin("far", -116.1)];

test("a label shows only if it covers no pin and no other label", () => {
	expect([...findPinsWithLabel(neighbours, 13)]).toEqual(["second", "far"]);
	expect([...findPinsWithLabel(neighbours, 16)]).toEqual(["first", "second", "far"]);
});

test("the selected pin always has its label", () => {
	const chosen = [pin("chosen", -116.2, true), ...neighbours.slice(1)];
	expect([...findPinsWithLabel(chosen, 13)]).toEqual(["chosen", "far"]);
});
