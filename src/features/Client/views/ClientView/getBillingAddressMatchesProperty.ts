import type { Address } from "@/components/AddressOptions";

const COMPARED_PARTS = ["street1", "street2", "city", "province", "country"] as const;

/** The service stores both addresses: they match if they read the same. */
export function getBillingAddressMatchesProperty(
	billingAddress: Address | null | undefined,
	property: { address?: Address | null } | null | undefined,
): boolean {
	// Without either of them, there is no difference.
	if (!billingAddress && !property) return true;
	const address = property?.address;
	if (!billingAddress || !address) return false;
	return COMPARED_PARTS.every((part) => address[part] === billingAddress[part]);
}
