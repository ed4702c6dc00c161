import type { Address } from "@/components/AddressOptions";

const parts = ["street1", "street2", "city", "province", "country"] as const;

/** The service keeps both apart: a client's property is where he is billed when the two read alike. */
export function getBillingAddressMatchesProperty(
	billingAddress: Address | null | undefined,
	property: { address?: Address | null } | null | undefined,
): boolean {
	if (!billingAddress || !property) return !billingAddress && !property;
	const { address } = property;
	return Boolean(address) && parts.every((part) => address?.[part] === billingAddress[part]);
}
