import { isCompanyName, isPersonName } from ".";

test.each([
	["John Smith", true],
	["J. Smith", true],
	["John Smith Jr.", true],
	["Mary-Kate O'Neil", true],
	["José Núñez", true],
	["visit smith.co!", true],
	["Mr.Smith", false],
	["J.R.R. Tolkien", false],
	["smith.co", false],
	["¡Hola! a.b/page", false],
	["Green Lawns.co", false],
])("%s may be a person's name: %s", (name, expected) => {
	expect(isPersonName(name)).toBe(expected);
});

test("a name as long as a book is checked at once", () => {
	const before = Date.now();
	isPersonName(`${"a.1".repeat(100_000)}!`);
	expect(Date.now() - before).toBeLessThan(1000);
});

test.each([
	["Café", true],
	["1-800", true],
	["&", true],
	["   ", false],
	["., @", false],
	["é", false],
])("%s may be a company's name: %s", (name, expected) => {
	expect(isCompanyName(name)).toBe(expected);
});
