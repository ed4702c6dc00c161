import { CostModifierTypeEnum } from "@/graphql/enums";
import { calculateWorkObjectSecondaryAmount } from "@/utils/workObjectAmounts";

export interface DiscountOptions {
	/** A percentage or an amount, depending on the type. */
	discountRate: number;
	discountType: CostModifierTypeEnum;
}

/** A stored discount may lack its type, and is a percentage then. */
export type PreviousDiscount = Partial<DiscountOptions>;

export interface DiscountFormValues {
	/** A string during typing. */
	primaryAmount?: number | string | null;
	discountType: CostModifierTypeEnum;
}

export const generateInitialDiscountState = (previous?: PreviousDiscount): DiscountFormValues => ({
	primaryAmount: previous?.discountRate || null,
	discountType: previous?.discountType ?? CostModifierTypeEnum.PERCENT,
});

export const toDiscountOptions = ({
	primaryAmount,
	discountType,
}: DiscountFormValues): DiscountOptions => ({
	discountRate: Number(primaryAmount) || 0,
	discountType,
});

/** The same discount in the other unit: as an amount, or in percent. */
export function secondaryDisplayText(
	values: DiscountFormValues,
	subtotal: number,
	formatCurrency: (amount: number) => string | undefined,
): string | undefined {
	const { discountRate, discountType } = toDiscountOptions(values);
	const secondaryAmount =
		discountRate && calculateWorkObjectSecondaryAmount(discountType, subtotal, discountRate);
	if (!secondaryAmount) return undefined;
	return discountType === CostModifierTypeEnum.PERCENT
		? formatCurrency(secondaryAmount)
		: `${secondaryAmount.toFixed(2)}%`;
}
