import { useFormContext, useWatch } from "react-hook-form";
import type { AmountFormValues } from "../wizard";
import { getSaleAmount } from "./amountForm";
import { CurrencyAmountDisplay } from "./CurrencyAmountDisplay";

/** The amount to charge. A component of its own, so that a tick in the list rerenders nothing else. */
export function SaleAmount() {
	const { setValue, getValues } = useFormContext<AmountFormValues>();
	// All fields have a value from the start, although the type allows for missing ones.
	const values = useWatch<AmountFormValues>() as AmountFormValues;
	// The field shows the whole amount, so what is typed there also replaces the ticked services.
	const replaceAmount = (amount: number | undefined) => {
		setValue("typedAmount", amount);
		for (const [index, { selected }] of getValues("productsAndServices").entries())
			if (selected) setValue(`productsAndServices.${index}.selected`, false);
	};
	return (
		<CurrencyAmountDisplay value={getSaleAmount(values) || undefined} onChange={replaceAmount} />
	);
}
