import { NO_SPECIAL_CHARS_OR_NUMBERS_REGEX, shortenNameForCard } from "./nameOnCard";

test.each([
	["Alexandria", "Montgomery-Smith", "A Montgomery-Smith"],
	["Alexandria", "Smith", undefined],
	["Alexandrina", "Montgomeries", undefined],
	["Alexandrina", "Montgomeriess", "A Montgomeriess"],
	["Al", "x".repeat(30), `A ${"x".repeat(22)}`],
	["x".repeat(30), "", undefined],
])("of %s %s the card says %s", (first, last, nameOnCard) => {
	expect(shortenNameForCard(first, last)).toBe(nameOnCard);
});

test.each([
	["O'Brien", true],
	["O’Brien", true],
	["Jean-Luc", true],
	["Mary Ann", true],
	["Mary  Ann", false],
	["José", false],
	["J. R.", false],
	["Anne2", false],
])("a card can be printed with %s: %s", (name, isPrintable) => {
	expect(NO_SPECIAL_CHARS_OR_NUMBERS_REGEX.test(name)).toBe(isPrintable);
});
