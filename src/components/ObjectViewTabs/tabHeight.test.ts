import { INITIAL_TAB_SIZE, nextTabHeight, tabViewHeight } from "./tabHeight";

test("the tabs are as high as the open one's content, and fill the screen at least", () => {
	const heights = { headerHeight: 100, windowHeight: 800 };
	expect(tabViewHeight({ ...heights, contentHeight: 1000 })).toBe(1100);
	expect(tabViewHeight({ ...heights, contentHeight: 300 })).toBe(400);
});

test.each([
	["follows its content", 900, 600, false, 600],
	["not by a hair's breadth", 900, 898, false, 900],
	["grows only, where asked to", 910, 600, true, 910],
	["grows only, where asked to", 910, 950, true, 960],
	["takes the first measure in any case", INITIAL_TAB_SIZE, 900, true, 910],
])("%s", (_, held, measured, noShrink, next) => {
	expect(nextTabHeight(held, measured, noShrink)).toBe(next);
});
