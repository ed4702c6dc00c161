import type { ClientProperty } from "@/hooks/useClientQuery";

/** The tax rate to show for a property: its own, or the default. Undefined for none, and for a default of 0%. */
export function getTaxPercentage(
	{ taxRate }: Pick<ClientProperty, "taxRate">,
	defaultTaxRate: number | undefined,
): number | undefined {
	if (taxRate) return taxRate.tax;
	return defaultTaxRate || undefined;
}
