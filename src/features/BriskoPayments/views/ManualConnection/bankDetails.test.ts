import { bankCodeOf, isBankCode, toBankDetails } from "./bankDetails";

test.each([
	["US", "routingNumber", "110 000 000", "110000000"],
	["CA", "transitAndInstitutionNumber", "11000-000", "11000-000"],
])("a bank in %s", (country, field, typedCode, sentCode) => {
	const bankCode = bankCodeOf(country);
	expect(bankCode.field).toBe(field);
	expect(isBankCode(typedCode, bankCode.length)).toBe(true);
	expect(isBankCode(`${typedCode}1`, bankCode.length)).toBe(false);
	const values = {
		accountHolderName: " Maya Okafor ",
		[field]: typedCode,
		accountNumber: "0001 2345 6789",
		confirmAccountNumber: "000123456789",
	};
	expect(toBankDetails(values, country, "usd")).toEqual({
		accountHolderName: "Maya Okafor",
		accountNumber: "000123456789",
		routingNumber: sentCode,
		country,
		currency: "usd",
	});
});
