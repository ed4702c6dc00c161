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

type LineItemDetails = Pick<SampleLineItem, "name" | "description" | "taxable" | "category"> & {
	price: number;
};

const createLineItem = ({
	name,
	description,
	price,
	taxable,
	category,
}: LineItemDetails): SampleLineItem => ({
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
		createLineItem({
			name: name ?? "",
			description: description ?? "",
			price: defaultUnitCost || 100,
			category,
			taxable,
		}),
	);

export const getDefaultLineItems = (
	formatMessage: IntlShape["formatMessage"],
): SampleLineItem[] => [
	createLineItem({
		name: formatMessage(messages.lineItemOneName),
		description: formatMessage(messages.lineItemOneDescription),
		price: 100,
		category: "SERVICE",
		taxable: true,
	}),
	createLineItem({
		name: formatMessage(messages.lineItemTwoName),
		description: formatMessage(messages.lineItemTwoDescription),
		price: 50,
		category: "PRODUCT",
		taxable: true,
	}),
	createLineItem({
		name: formatMessage(messages.lineItemThreeName),
		description: formatMessage(messages.lineItemThreeDescription),
		price: 25,
		category: "PRODUCT",
		taxable: true,
	}),
];
