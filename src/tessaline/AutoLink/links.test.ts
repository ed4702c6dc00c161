import { findLinks } from "./findLinks";
import { getUrl, splitAtLinks } from "./links";

const kinds = { email: true, phone: true, urls: true };
/** The pieces of the text; links include the address that they open. */
const read = (text: string, wanted = kinds) => {
	const { splitText, matches } = splitAtLinks(text, findLinks(text, wanted));
	return splitText.map((part, index) =>
		matches[index] ? { [part]: getUrl(matches[index]) } : part,
	);
};

test.each<[text: string, pieces: unknown[]]>([
	["", []],
	["Gate code 1234", ["Gate code 1234"]],
	[
		"Call 208-555-0134 or dana@example.com",
		[
			"Call ",
			{ "208-555-0134": "tel:2085550134" },
			" or ",
			{ "dana@example.com": "mailto:dana%40example.com" },
		],
	],
	["+44 20 7946 0958", [{ "+44 20 7946 0958": "tel:+442079460958" }]],
	[
		"www.example.com/a, then https://example.com?b=1.",
		[
			{ "www.example.com/a": "http://www.example.com/a" },
			", then ",
			{ "https://example.com?b=1": "https://example.com?b=1" },
			".",
		],
	],
	// A text from others must not open files or other apps on the phone.
	["file://www.example.com/x", ["file://www.example.com/x"]],
	["ftp://www.example.com", ["ftp://www.example.com"]],
	["otherapp://www.example.com", ["otherapp://www.example.com"]],
	["javascript:alert(1)", ["javascript:alert(1)"]],
])("reads %j", (text, pieces) => {
	expect(read(text)).toEqual(pieces);
});

test("a part of a path isn't a web address, but an e-mail address after a slash is a link", () => {
	const url = { kind: "url", text: "b.com", offset: 2, address: "http://b.com" } as const;
	expect(splitAtLinks("a/b.com", [url]).splitText).toEqual(["a/b.com"]);
	const email = { kind: "email", text: "x@b.com", offset: 2, address: "x@b.com" } as const;
	expect(splitAtLinks("a/x@b.com", [email]).splitText).toEqual(["a/", "x@b.com"]);
});

test("ignores kinds of links that weren't requested", () => {
	const text = "208-555-0134 dana@example.com www.example.com";
	expect(read(text, { email: false, phone: false, urls: false })).toEqual([text]);
});

test("an extremely long text gets no links", () => {
	expect(findLinks("a.co ".repeat(1000), kinds)).toHaveLength(1000);
	expect(findLinks("a.co ".repeat(200_000), kinds)).toEqual([]);
});
