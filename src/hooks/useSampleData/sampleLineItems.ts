import type { IntlShape } from "react-intl";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import { messages } from "./messages";

type Category = "PRODUCT" | "SERVICE";

export interface SampleProduct {
	name: string | null;
	description?: string | null;
	defaultUnitCost?: number | null;
	category: Category;
	taxable: boolean;
}

export interface SampleLineItem {
	id: string;
	name: string;
	description: string;
	quantity: number;
	unitPrice: number;
	cost: number;
	taxable: boolean;
	category: Category;
	saveToProductsAndServices: boolean;
}

/** The discount on a sample quote or invoice. */
export const DISCOUNT = { discountType: CostModifierTypeEnum.PERCENT, discountRate: 10 };

const lineItem = (
	name: string,
	description: string,
	price: number,
	category: Category,
	taxable = true,
): SampleLineItem => ({
	id: randomUUID(),
	name,
	description,
	quantity: 1,
	unitPrice: price,
	cost: price,
	taxable,
	category,
	saveToProductsAndServices: false,
});

export const convertProductsToLineItems = (products: readonly SampleProduct[]): SampleLineItem[] =>
	products.map(({ name, description, defaultUnitCost, category, taxable }) =>
		lineItem(name ?? "", description ?? "", defaultUnitCost || 100, category, taxable),
	);

export const getDefaultLineItems = (
	formatMessage: IntlShape["formatMessage"],
): SampleLineItem[] => [
	lineItem(
		formatMessage(messages.lineItemOneName),
		formatMessage(messages.lineItemOneDescription),
		100,
		"SERVICE",
	),
	lineItem(
		formatMessage(messages.lineItemTwoName),
		formatMessage(messages.lineItemTwoDescription),
		50,
		"PRODUCT",
	),
	lineItem(
		formatMessage(messages.lineItemThreeName),
		formatMessage(messages.lineItemThreeDescription),
		25,
		"PRODUCT",
	),
];
