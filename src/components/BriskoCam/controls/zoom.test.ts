/*
 * Checks how zoom factors are written, which buttons a camera gets, and which of them is active.
 */
import { activeBubble, getZoomButtons, zoomLabel } from "./zoom";

test.each([
	[0.5, ".5"],
	[1, "1"],
	[2.5, "2.5"],
	[12.4, "12"],
])("%d is written %s", (factor, label) => {
	expect(zoomLabel(factor)).toBe(label);
});

// In the last case, five times the neutral zoom would be 10, so the camera's maximum of 8 caps it,
// and 8 / 2 reads "4".
test.each([
	["one lens", { minZoom: 1, neutralZoom: 1, maxZoom: 1 }, []],
	["no wider lens", { minZoom: 1, neutralZoom: 1, maxZoom: 16 }, ["1", "5"]],
	[
		"a wide one that counts from itself",
		{ minZoom: 1, neutralZoom: 2, maxZoom: 8 },
		[".5", "1", "4"],
	],
])("a camera with %s", (_, limits, labels) => {
	const buttons = getZoomButtons(limits);
	expect(buttons.map(({ zoom }) => zoomLabel(zoom / limits.neutralZoom))).toEqual(labels);
});

test("the button of the zoom that was reached last is the active one", () => {
	// The buttons are at 1, 2 and 10, so 1.9 and 9 fall just short of the next one.
	const limits = { minZoom: 1, neutralZoom: 2, maxZoom: 10 };
	expect([1, 1.9, 2, 9, 10].map((zoom) => activeBubble(zoom, limits))).toEqual([
		"lowest",
		"lowest",
		"oneTimes",
		"oneTimes",
		"nextStepUp",
	]);
});
