import { useCallback, useState } from "react";

/** Percentages of the subtotal, or a custom amount. */
export const TIP_RATES = ["10%", "15%", "20%", "Custom"] as const;
export type TipRate = (typeof TIP_RATES)[number];

/** Rounds to whole cents, so that the shown, charged and added amounts agree. */
export function calculateTipAmount(
	subtotal: number | null | undefined,
	rate: TipRate | undefined,
	customTipAmount?: number,
): number | undefined {
	if (!subtotal || !rate) return undefined;
	if (rate === "Custom") return customTipAmount;
	const percentage = Number.parseInt(rate, 10);
	const tipCents = Math.round((Math.round(subtotal * 100) * percentage) / 100);
	return tipCents / 100;
}

/** The payer's choice while the screen is open. */
export function useTipState() {
	const [selectedTipRate, setSelectedTipRate] = useState<TipRate>();
	const [customTipAmount, setCustomTipAmount] = useState<number>();
	const handleTipRateChange = useCallback((rate: TipRate | undefined) => {
		setSelectedTipRate(rate);
		if (rate !== "Custom") setCustomTipAmount(undefined);
	}, []);
	return {
		selectedTipRate,
		customTipAmount,
		handleTipRateChange,
		handleCustomTipAmountChange: setCustomTipAmount,
	};
}
