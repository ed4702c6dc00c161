import type { BankDetails } from "@/platform/cardEntry";

export type BankCodeField = "routingNumber" | "transitAndInstitutionNumber";

export interface BankFormValues {
	accountHolderName: string;
	routingNumber?: string;
	transitAndInstitutionNumber?: string;
	accountNumber: string;
	confirmAccountNumber: string;
}

/** People write such numbers in groups. */
export const digitsOf = (typed: string | undefined): string => (typed ?? "").replace(/[\s-]/g, "");

/** What names a bank in that country, and how many digits that has. */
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

/** As the card processor takes them. */
export function toBankDetails(
	values: BankFormValues,
	countryCode: string,
	currency: string,
): BankDetails {
	const code = digitsOf(values[bankCodeOf(countryCode).field]);
	return {
		accountHolderName: values.accountHolderName.trim(),
		accountNumber: digitsOf(values.accountNumber),
		routingNumber: countryCode === "CA" ? `${code.slice(0, 5)}-${code.slice(5)}` : code,
		country: countryCode,
		currency,
	};
}
