import { nameInText, toSearchableText } from "./names";

test("a name neither reverses the sentence around it nor pushes its end out of view", () => {
	expect(nameInText("Harriet Bloom")).toBe("Harriet Bloom");
	expect(nameInText("Evil\u202e\u2069")).toBe("\u2068Evil\u202e\u2069");
	expect(nameInText("N".repeat(1000))).toHaveLength(81);
});

test("a name with accents is found without them", () => {
	expect(toSearchableText("José Muñoz")).toBe(toSearchableText("jose MUNOZ"));
});
