import { bankCodeOf, isBankCode, toBankDetails } from "./bankDetails";

test.each([
	["US", "routingNumber", "110 000 000", "110000000"],
	["CA", "transitAndInstitutionNumber", "11000-000", "11000-000"],
])("a bank in %s", (country, field, typed, sent) => {
	const code = bankCodeOf(country);
	expect(code.field).toBe(field);
	expect([typed, `${typed}1`].map((one) => isBankCode(one, code.length))).toEqual([true, false]);
	const values = {
		accountHolderName: " Maya Okafor ",
		[field]: typed,
		accountNumber: "0001 2345 6789",
		confirmAccountNumber: "000123456789",
	};
	expect(toBankDetails(values, country, "usd")).toEqual({
		accountHolderName: "Maya Okafor",
		accountNumber: "000123456789",
		routingNumber: sent,
		country,
		currency: "usd",
	});
});
