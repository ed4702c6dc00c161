import { calculateTipAmount } from "./tips";

it.each([
	[33.33, "15%", undefined, 5],
	[33.5, "15%", undefined, 5.03],
	[1.15, "10%", undefined, 0.12],
	[250, "10%", undefined, 25],
	[250, "Custom", 4.2, 4.2],
	[250, "Custom", undefined, undefined],
	[250, undefined, 4.2, undefined],
	[0, "Custom", 4.2, undefined],
] as const)("of %p the tip at %p is whole cents", (subtotal, rate, custom, tip) => {
	expect(calculateTipAmount(subtotal, rate, custom)).toBe(tip);
});
