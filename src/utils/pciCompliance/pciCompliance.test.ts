import { isPciCompliant } from "./pciCompliance";

// These are the card companies' official test numbers.
it.each([
	"4111 1111 1111 1111",
	"4111-1111-1111-1111",
	"4111.1111.1111.1111",
	"4111111111111111",
	"ref4111111111111111x",
	"41111111111111110000",
	"3782 822463 10005",
	"30569309025904",
	"5555555555554444",
	"6011111111111117",
	"3530111333300000",
	"41111111IMEI: 12345678901234511111111",
])("refuses the card in %s, also when asked repeatedly", (text) => {
	expect([1, 2, 3].map(() => isPciCompliant(text))).toEqual([false, false, false]);
});

it.each([
	undefined,
	"",
	"4111111111111112",
	"1Z9999999999999999",
	"IMEI: 490154203237518",
	"+1 4111111111111111",
	"see https://example.com/4111111111111111 for more",
	"c0ffee00-4111-1111-1111-111111111111",
	"43.6150186, -116.2023137",
	"Gate 4821, call (208) 555-0101 before 9",
])("lets %s through", (text) => {
	expect(isPciCompliant(text)).toBe(true);
});

it("checks a very long word quickly", () => {
	const start = performance.now();
	expect(isPciCompliant("a".repeat(200_000))).toBe(true);
	expect(performance.now() - start).toBeLessThan(2000);
});
