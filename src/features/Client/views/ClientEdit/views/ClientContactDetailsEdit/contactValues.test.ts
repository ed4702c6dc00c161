import { buildInput, getInitialValues } from "./contactValues";

const before = getInitialValues(
	[
		{ id: "1", friendly: "(208) 555-0150", description: "Work", smsAllowed: false, primary: true },
		{ id: "2", friendly: "(208) 555-0151", description: "Mobile", smsAllowed: true },
	],
	[],
);
const [work, mobile] = before.phones as [(typeof before.phones)[0], (typeof before.phones)[0]];
const blank = { number: "", description: "Main", smsAllowed: true };

test.each([
	[
		"another default",
		[
			{ ...work, primary: false },
			{ ...mobile, primary: true },
		],
		["(208) 555-0151"],
	],
	[
		"a blank row as the default",
		[{ ...work, primary: false }, mobile, { ...blank, primary: true }],
		[],
	],
	[
		"a new number as the default",
		[{ ...work, primary: false }, mobile, { ...blank, number: "208 555 0199", primary: true }],
		["208 555 0199"],
	],
])("%s sends one default number at most", (_, phones, expected) => {
	const { phonesToAdd, phonesToEdit } = buildInput({ phones, emails: [] }, before, before);
	const sent = [...(phonesToEdit ?? []), ...(phonesToAdd ?? [])];
	expect(sent.filter(({ primary }) => primary).map(({ number }) => number)).toEqual(expected);
	expect(sent.every(({ number }) => number)).toBe(true);
});

test("a first number becomes the default though the blank row above it was", () => {
	const first = { ...blank, number: "208 555 0199", primary: false };
	const { phonesToAdd, emailsToAdd } = buildInput(
		{ phones: [{ ...blank, primary: true }, first], emails: before.emails },
		getInitialValues([], []),
		getInitialValues([], []),
	);
	expect(phonesToAdd).toEqual([{ ...first, description: "MAIN", primary: true }]);
	expect(emailsToAdd).toEqual([]);
});

test("an edit of a number keeps what a colleague has changed of it", () => {
	const newest = getInitialValues(
		[
			{ id: "1", friendly: "(208) 555-0177", description: "Work", smsAllowed: true, primary: true },
			{ id: "2", friendly: "(208) 555-0151", description: "Home", smsAllowed: true },
		],
		[],
	);
	const phones = [{ ...work, description: "Main" }, mobile];
	expect(buildInput({ phones, emails: [] }, before, newest)).toEqual({
		phonesToAdd: [],
		phonesToEdit: [{ ...newest.phones[0], description: "MAIN" }],
		emailsToAdd: [],
		emailsToEdit: [],
	});
});

test("a number that a colleague has removed doesn't come back because another one becomes the default", () => {
	const newest = { ...before, phones: [mobile] };
	const phones = [
		{ ...work, primary: false },
		{ ...mobile, primary: true },
	];
	const { phonesToAdd, phonesToEdit } = buildInput({ phones, emails: [] }, before, newest);
	expect(phonesToAdd).toEqual([]);
	expect(phonesToEdit).toMatchObject([{ id: "2", primary: true }]);
});
