import type { BankDetails } from "@/platform/cardEntry";

export type BankCodeField = "routingNumber" | "transitAndInstitutionNumber";

export interface BankFormValues {
	accountHolderName: string;
	routingNumber?: string;
	transitAndInstitutionNumber?: string;
	accountNumber: string;
	confirmAccountNumber: string;
}

/** Removes the separators with which people group such numbers. */
export const digitsOf = (typed: string | undefined): string => (typed ?? "").replace(/[\s-]/g, "");

/** The field for the bank's code in that country, and the number of its digits. */
export const bankCodeOf = (
	countryCode: string | undefined,
): { field: BankCodeField; length: number } =>
	countryCode === "CA"
		? { field: "transitAndInstitutionNumber", length: 8 }
		: { field: "routingNumber", length: 9 };

export const isBankCode = (typed: string | undefined, length: number): boolean =>
	new RegExp(`^\\d{${length}}$`).test(digitsOf(typed));

export const isAccountNumber = (typed: string | undefined): boolean =>
	/^\d{4,17}$/.test(digitsOf(typed));

/** Converts the form's values for the card processor. */
export function toBankDetails(
	values: BankFormValues,
	countryCode: string,
	currency: string,
): BankDetails {
	const bankCode = digitsOf(values[bankCodeOf(countryCode).field]);
	return {
		accountHolderName: values.accountHolderName.trim(),
		accountNumber: digitsOf(values.accountNumber),
		routingNumber: countryCode === "CA" ? `${bankCode.slice(0, 5)}-${bankCode.slice(5)}` : bankCode,
		country: countryCode,
		currency,
	};
}
