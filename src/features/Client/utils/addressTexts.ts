/** The parts of an address that users type. The country is preset. */
export const TYPED_ADDRESS_PARTS = [
	"street1",
	"street2",
	"city",
	"province",
	"postalCode",
] as const;
export const ADDRESS_PARTS = [...TYPED_ADDRESS_PARTS, "country"] as const;
export type AddressTexts = Record<(typeof ADDRESS_PARTS)[number], string>;

/** The address alone, without the other fields of a property or of a picked place. */
export const pickAddress = ({
	street1,
	street2,
	city,
	province,
	postalCode,
	country,
}: AddressTexts): AddressTexts => ({ street1, street2, city, province, postalCode, country });
