import { findViewpoint } from "./findViewpoint";

const styles = { menu: { width: 208 } };
const phone = { windowWidth: 390, windowHeight: 844, headerHeight: 100 };

test.each([
	["lower right", phone, { x: 300, y: 600 }, { bottom: 244, right: 50 }],
	["upper left corner", phone, { x: 8, y: 120 }, { top: 160, left: 0 }],
	["upper right corner", phone, { x: 350, y: 120 }, { top: 160, right: 0 }],
	["lower left", phone, { x: 60, y: 700 }, { bottom: 144, left: 60 }],
	[
		"in the middle of a narrow screen",
		{ ...phone, windowWidth: 240 },
		{ x: 95, y: 120 },
		{ top: 160, right: 0 },
	],
])("%s", (_place, screen, position, expected) => {
	expect(findViewpoint(screen, { ...position, width: 40, height: 40 }, styles)).toEqual(expected);
});
