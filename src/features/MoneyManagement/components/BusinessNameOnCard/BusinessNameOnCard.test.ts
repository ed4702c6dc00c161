import { printableBusinessName } from "./BusinessNameOnCard";

test.each([
	["Smith, Jones and Co.", "Smith, Jones and Co."],
	["Okafor’s Lawns", "Okafor's Lawns"],
	["Smith & Sons", undefined],
	["Greenfield Treasure Valley", undefined],
	["", ""],
])("for the cards of %s the form starts with %s", (name, printed) => {
	expect(printableBusinessName(name)).toBe(printed);
});
