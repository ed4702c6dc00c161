import { buildClientAttributes } from "./clientAttributes";
import {
	type ClientCreateState,
	clientCreateReducer,
	initClientCreate,
	newPhone,
	parseSearchedClient,
} from "./clientCreate";
import { mergeContact } from "./mergeContact";

const buildAttributesAfter = (...changes: Parameters<typeof clientCreateReducer>[1]["client"][]) =>
	buildClientAttributes(
		changes.reduce<ClientCreateState>(
			(state, client) => clientCreateReducer(state, { type: "update", client }),
			initClientCreate,
		),
	);

test("rows that stay empty are dropped, and the first of the others gets the reminders", () => {
	const { phones } = buildAttributesAfter({
		phones: [newPhone(), { ...newPhone(), number: "208 555 0177" }],
	});
	expect(phones).toEqual([expect.objectContaining({ number: "208 555 0177", primary: true })]);
});

test("a country alone makes no property, and an address that matches again isn't sent", () => {
	const country = "Canada";
	expect(buildAttributesAfter({ property: { country } }).properties).toBeUndefined();
	expect(buildAttributesAfter({ property: { country, city: "Calgary" } }).properties).toHaveLength(
		1,
	);
	const billingAddress = { street1: "1 Main St" };
	const differs = { billingAddressMatchesProperty: false, billingAddress };
	expect(buildAttributesAfter(differs).billingAddress).toEqual(billingAddress);
	expect(
		buildAttributesAfter(differs, { billingAddressMatchesProperty: true }).billingAddress,
	).toBeUndefined();
});

test("another lead source leaves nothing of the one before", () => {
	const flyer = { source: { __typename: "CustomLeadSource", id: "7", label: "Spring flyer" } };
	const { sourceAttribution } = buildAttributesAfter(
		{ sourceAttributes: flyer },
		{ sourceAttributes: { sourceText: "Google" } },
	);
	expect(sourceAttribution).toMatchObject({ sourceText: "Google", sourceId: undefined });
});

test("a contact is added to what was typed, and another one takes only its place", () => {
	const number = (text: string) => ({ number: text, description: "Mobile", smsAllowed: true });
	const typedClient: ClientCreateState = {
		...initClientCreate,
		firstName: "Ruth",
		phones: [newPhone(), number("(208) 555-0142")],
		emails: [{ address: "ruth@miller.example", description: "Main" }],
	};
	const wrongContact = {
		firstName: "Rosa",
		lastName: "Prieto",
		phones: [number("+1 208 555 0142"), number("208 555 0177")],
	};
	const clientWithWrongContact = { ...typedClient, ...mergeContact(typedClient, wrongContact) };
	expect(clientWithWrongContact).toMatchObject({
		firstName: "Rosa",
		lastName: "Prieto",
		emails: typedClient.emails,
	});
	expect(clientWithWrongContact.phones.map((phone) => phone.number)).toEqual([
		"(208) 555-0142",
		"208 555 0177",
	]);

	const rightContact = { firstName: "Ruth", lastName: "", phones: [number("208 555 0199")] };
	const clientWithRightContact = mergeContact(clientWithWrongContact, rightContact, wrongContact);
	expect(clientWithRightContact).toMatchObject({
		firstName: "Ruth",
		lastName: "",
		emails: typedClient.emails,
	});
	expect(clientWithRightContact.phones.map((phone) => phone.number)).toEqual([
		"(208) 555-0142",
		"208 555 0199",
	]);
});

test.each([
	["Rosa Villanueva", { firstName: "Rosa", lastName: "Villanueva" }],
	["(208) 555-0147", { phones: [expect.objectContaining({ number: "(208) 555-0147" })] }],
	["12 Elm St", {}],
])("a new client who was searched for as %s begins with what that says", (text, client) => {
	expect(parseSearchedClient(text)).toEqual(client);
});
