import { useCallback } from "react";
import { useAccountContext } from "@/providers/Account";
import { abbreviatedCurrencyFormat, currencyFormat, unitPriceFormat } from "@/utils/format";

type Amount = number | string | null | undefined;

export const useCurrencySymbol = (): string => useAccountContext().account.currencySymbol || "$";

/** "$1,234.50", or without the cents; undefined for a missing amount. */
export function useCurrencyFormat(showCents = true) {
	const symbol = useCurrencySymbol();
	return useCallback(
		(amount: Amount) => currencyFormat(symbol, amount, showCents),
		[symbol, showCents],
	);
}

/** "$12.345": a unit price with all the decimals that were typed. */
export function useUnitPriceFormat() {
	const symbol = useCurrencySymbol();
	return useCallback((price: Amount) => unitPriceFormat(symbol, price), [symbol]);
}

/** "$1.2k"; undefined for a missing amount. */
export function useAbbreviatedCurrencyFormat() {
	const symbol = useCurrencySymbol();
	return useCallback((amount: Amount) => abbreviatedCurrencyFormat(symbol, amount), [symbol]);
}

export function useTimezoneAndCurrencyData() {
	const { timezone } = useAccountContext().account;
	return {
		timeZone: timezone.name,
		abbreviatedCurrencyFormat: useAbbreviatedCurrencyFormat(),
	};
}
