import { toEnglish } from "@/platform/contacts/labels";
import { parseContact, parseEmailType, parsePhoneType } from "./parseContact";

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
	expect(parseContact({ name: "Rosa Villanueva Prieto", phones: [fax], emails: [] })).toEqual({
		firstName: "Rosa",
		lastName: "Villanueva Prieto",
		phones: [{ number: "208 555 0178", description: "Fax", smsAllowed: false }],
	});
	expect(parseEmailType("home")).toBe("Main");
});
