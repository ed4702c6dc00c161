import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useAuthorize } from "@/providers/Authorization";

/** Formats an amount. Undefined if it is 0, or if the user may not see prices. */
export function useFormatVisibleAmount() {
	const formatAmount = useCurrencyFormat();
	const canSeeAmounts = useAuthorize().can("viewPricing");
	return (amount: number) => (amount && canSeeAmounts ? formatAmount(amount) : undefined);
}
