import type {
	AccountEditCompanyDetailsMutationVariables,
	CompanyDetailsQuery,
} from "./documents.generated";

export type CompanyDetailsRecord = NonNullable<CompanyDetailsQuery["account"]["companyDetails"]>;

export interface CompanyValues {
	name: string;
	email: string;
	phone: string;
	websiteUrl: string;
	street1: string;
	street2: string;
	city: string;
	province: string;
	postalCode: string;
	country: string;
	/** Only of a place that was picked. */
	latitude?: number | null;
	longitude?: number | null;
	placeId?: string | null;
}

export const getInitialValues = (details: CompanyDetailsRecord): CompanyValues => ({
	name: details.name ?? "",
	email: details.email?.raw ?? "",
	phone: details.phone ?? "",
	websiteUrl: details.websiteUrl ?? "",
	// Older businesses have their whole address in one text.
	street1: details.street1 || details.address || "",
	street2: details.street2 ?? "",
	city: details.city ?? "",
	province: details.province ?? "",
	postalCode: details.postalCode ?? "",
	country: details.country ?? "",
});

/** Somebody's changes of an older copy, on what is there now. An address changes as a whole. */
export function withChanges(
	present: CompanyValues,
	copy: CompanyValues,
	typed: CompanyValues,
): CompanyValues {
	const changed = Object.entries(typed).filter(
		([field, value]) => value !== copy[field as keyof CompanyValues],
	);
	const { name, email, phone, websiteUrl, ...address } = typed;
	const isMoved = changed.some(([field]) => field in address);
	return { ...present, ...Object.fromEntries(changed), ...(isMoved && address) };
}

export function mapForm({
	placeId: _,
	latitude,
	longitude,
	...values
}: CompanyValues): AccountEditCompanyDetailsMutationVariables["input"] {
	return {
		...values,
		...(latitude != null && longitude != null && { latitude, longitude }),
	};
}
