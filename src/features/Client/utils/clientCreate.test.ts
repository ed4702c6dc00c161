import { buildClientAttributes } from "./clientAttributes";
import {
	type ClientCreateState,
	clientCreateReducer,
	initClientCreate,
	newPhone,
	parseSearchedClient,
} from "./clientCreate";
import { mergeContact } from "./mergeContact";

const after = (...changes: Parameters<typeof clientCreateReducer>[1]["client"][]) =>
	buildClientAttributes(
		changes.reduce<ClientCreateState>(
			(state, client) => clientCreateReducer(state, { type: "update", client }),
			initClientCreate,
		),
	);

test("rows that stay empty are dropped, and the first of the others gets the reminders", () => {
	const { phones } = after({ phones: [newPhone(), { ...newPhone(), number: "208 555 0177" }] });
	expect(phones).toEqual([expect.objectContaining({ number: "208 555 0177", primary: true })]);
});

test("a country alone makes no property, and an address that matches again isn't sent", () => {
	const country = "Canada";
	expect(after({ property: { country } }).properties).toBeUndefined();
	expect(after({ property: { country, city: "Calgary" } }).properties).toHaveLength(1);
	const billingAddress = { street1: "1 Main St" };
	const differs = { billingAddressMatchesProperty: false, billingAddress };
	expect(after(differs).billingAddress).toEqual(billingAddress);
	expect(after(differs, { billingAddressMatchesProperty: true }).billingAddress).toBeUndefined();
});

test("another lead source leaves nothing of the one before", () => {
	const flyer = { source: { __typename: "CustomLeadSource", id: "7", label: "Spring flyer" } };
	const { sourceAttribution } = after(
		{ sourceAttributes: flyer },
		{ sourceAttributes: { sourceText: "Google" } },
	);
	expect(sourceAttribution).toMatchObject({ sourceText: "Google", sourceId: undefined });
});

test("a contact is added to what was typed, and another one takes only its place", () => {
	const number = (text: string) => ({ number: text, description: "Mobile", smsAllowed: true });
	const typed: ClientCreateState = {
		...initClientCreate,
		firstName: "Ruth",
		phones: [newPhone(), number("(208) 555-0142")],
		emails: [{ address: "ruth@miller.example", description: "Main" }],
	};
	const wrong = {
		firstName: "Rosa",
		lastName: "Prieto",
		phones: [number("+1 208 555 0142"), number("208 555 0177")],
	};
	const first = { ...typed, ...mergeContact(typed, wrong) };
	expect(first).toMatchObject({ firstName: "Rosa", lastName: "Prieto", emails: typed.emails });
	expect(first.phones.map((phone) => phone.number)).toEqual(["(208) 555-0142", "208 555 0177"]);

	const right = { firstName: "Ruth", lastName: "", phones: [number("208 555 0199")] };
	const second = mergeContact(first, right, wrong);
	expect(second).toMatchObject({ firstName: "Ruth", lastName: "", emails: typed.emails });
	expect(second.phones.map((phone) => phone.number)).toEqual(["(208) 555-0142", "208 555 0199"]);
});

test.each([
	["Rosa Villanueva", { firstName: "Rosa", lastName: "Villanueva" }],
	["(208) 555-0147", { phones: [expect.objectContaining({ number: "(208) 555-0147" })] }],
	["12 Elm St", {}],
])("a new client who was searched for as %s begins with what that says", (text, client) => {
	expect(parseSearchedClient(text)).toEqual(client);
});
