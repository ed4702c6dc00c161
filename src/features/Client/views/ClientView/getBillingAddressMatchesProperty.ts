import type { Address } from "@/components/AddressOptions";

const parts = ["street1", "street2", "city", "province", "country"] as const;

/** The service stores both addresses: they match if they read the same. */
export function getBillingAddressMatchesProperty(
	billingAddress: Address | null | undefined,
	property: { address?: Address | null } | null | undefined,
): boolean {
	if (!billingAddress || !property) return !billingAddress && !property;
	const { address } = property;
	return Boolean(address) && parts.every((part) => address?.[part] === billingAddress[part]);
}
