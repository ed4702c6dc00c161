import { safeLink } from "./index";

test.each([
	["https://example.com/a?b=1", true, true],
	[" HTTP://example.com ", true, false],
	["mailto:dana@example.com", true, false],
	["tel:+1 (208) 555-0134", true, false],
	["tel:*21*2085550134#", false, false],
	["tel:%2A21%2a2085550134%23", false, false],
	["java\nscript:alert(1)", false, false],
	["file:///data/x", false, false],
	["intent://scan#Intent;end", false, false],
	["brisko://JobCreate", false, false],
	["//example.com", false, false],
	[null, false, false],
])("%j opens in the phone's apps: %s, within the app: %s", (address, onPhone, inApp) => {
	expect(Boolean(safeLink(address))).toBe(onPhone);
	expect(Boolean(safeLink(address, "inApp"))).toBe(inApp);
});
