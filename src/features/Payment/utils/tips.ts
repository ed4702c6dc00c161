import { useCallback, useState } from "react";

/** Shares of the subtotal as their chips say them, or an amount of one's own. */
export const TIP_RATES = ["10%", "15%", "20%", "Custom"] as const;
export type TipRate = (typeof TIP_RATES)[number];

/** In whole cents, so that what is shown, charged and added up is the same. */
export function calculateTipAmount(
	subtotal: number | null | undefined,
	rate: TipRate | undefined,
	customTipAmount?: number,
): number | undefined {
	if (!subtotal || !rate) return undefined;
	if (rate === "Custom") return customTipAmount;
	return Math.round((Math.round(subtotal * 100) * Number.parseInt(rate, 10)) / 100) / 100;
}

/** What the payer has chosen, as long as the screen is open. */
export function useTipState() {
	const [selectedTipRate, setRate] = useState<TipRate>();
	const [customTipAmount, setCustom] = useState<number>();
	const handleTipRateChange = useCallback((rate: TipRate | undefined) => {
		setRate(rate);
		if (rate !== "Custom") setCustom(undefined);
	}, []);
	return {
		selectedTipRate,
		customTipAmount,
		handleTipRateChange,
		handleCustomTipAmountChange: setCustom,
	};
}
