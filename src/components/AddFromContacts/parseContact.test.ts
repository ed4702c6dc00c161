/*
 * Checks how a phone's contact becomes form values: the kinds of its numbers and addresses, the
 * split name, and the removal of duplicates.
 */
import { toEnglish } from "@/platform/contacts/labels";
import { parseContact, parseEmailType, parsePhoneType } from "./parseContact";

// "constructor" is a name that plain objects inherit. It has to end as "Other", which a lookup in
// a bare object wouldn't give.
test.each([
	[undefined, "Main"],
	["companyMain", "Main"],
	["workMobile", "Mobile"],
	["iPhone", "Mobile"],
	["Celular", "Mobile"],
	["Casa", "Home"],
	["faxWork", "Fax"],
	["Fax del trabajo", "Fax"],
	["constructor", "Other"],
])("the phone's own word %p is a number of the kind %s", (label, description) => {
	expect(parsePhoneType(toEnglish(label))).toBe(description);
});

test("a contact's fax gets no text messages, and one without numbers leaves the form's alone", () => {
	const fax = { number: "208 555 0178", type: "FAX" };
	// The empty list of emails adds no emails to the result.
	expect(parseContact({ name: "Rosa Villanueva Prieto", phones: [fax], emails: [] })).toEqual({
		firstName: "Rosa",
		lastName: "Villanueva Prieto",
		phones: [{ number: "208 555 0178", description: "Fax", smsAllowed: false }],
	});
	// Addresses have their own table: "home" is "Main" here, but "Home" for a number.
	expect(parseEmailType("home")).toBe("Main");
});

test("a number and an address that several accounts have come once", () => {
	const contact = parseContact({
		name: "Rosa Villanueva",
		phones: [
			{ number: "(208) 555-0177", type: "mobile" },
			{ number: "208 555 0178", type: "home" },
			{ number: "+12085550177", type: "other" },
		],
		emails: [
			{ address: "Rosa@example.com", type: "home" },
			{ address: "rosa@example.com ", type: "work" },
		],
	});
	// The first and third numbers differ only in format and country code, so the first one stays,
	// as it was written.
	expect(contact.phones?.map(({ number }) => number)).toEqual(["(208) 555-0177", "208 555 0178"]);
	// Case and the space at the end don't count in the comparison.
	expect(contact.emails).toEqual([{ address: "Rosa@example.com", description: "Main" }]);
});
