import { sumAmounts } from "@/utils/workObjectAmounts";
import type { AmountFormValues, SaleLine, ServiceRow } from "../wizard";

/** A service that the office has only begun has neither name nor price. */
interface Product {
	id: string;
	name: string | null;
	defaultUnitCost: number | null;
}

function toRow({ id, name, defaultUnitCost }: Product): ServiceRow {
	const price = (defaultUnitCost ?? 0).toFixed(2);
	return {
		id,
		name: name ?? "",
		customItem: false,
		defaultUnitCost: price,
		listPrice: price,
		selected: false,
	};
}

/** Rows for the services that are missing; existing rows keep what was typed. */
export const createMissingRows = (
	rows: readonly ServiceRow[],
	products: readonly Product[],
): ServiceRow[] => {
	const existingIds = new Set(rows.map(({ id }) => id));
	return products.filter(({ id }) => !existingIds.has(id)).map(toRow);
};

/** The rows whose service has another name or price than when it was cached. Typed prices stay. */
export const findRowUpdates = (rows: readonly ServiceRow[], products: readonly Product[]) => {
	const newestRows = new Map(products.map((product) => [product.id, toRow(product)]));
	return rows.flatMap((row, index) => {
		const { name = row.name, listPrice } = newestRows.get(row.id) ?? {};
		if (listPrice === undefined || (name === row.name && listPrice === row.listPrice)) return [];
		const isTyped = Number(row.defaultUnitCost) !== Number(row.listPrice);
		const defaultUnitCost = isTyped ? row.defaultUnitCost : listPrice;
		return [{ index, name, listPrice, defaultUnitCost }];
	});
};

export const createCustomRow = (number: number): ServiceRow => ({
	id: `custom ${number}`,
	name: "",
	customItem: true,
	defaultUnitCost: "",
	selected: false,
});

const getPrice = ({ defaultUnitCost }: ServiceRow): number => {
	const price = Number(defaultUnitCost);
	return Number.isFinite(price) ? price : 0;
};

/** The price fields of ticked services that hold no number. */
export const findInvalidPriceFields = ({ productsAndServices }: AmountFormValues) =>
	productsAndServices.flatMap(({ selected, defaultUnitCost }, index) =>
		selected && Number.isNaN(Number(defaultUnitCost))
			? [`productsAndServices.${index}.defaultUnitCost` as const]
			: [],
	);

/** What the sale costs before tax: the typed amount and the ticked services. */
export const getSaleAmount = ({ productsAndServices, typedAmount = 0 }: AmountFormValues): number =>
	sumAmounts([
		typedAmount,
		...productsAndServices.filter(({ selected }) => selected).map(getPrice),
	]);

const createLine = (name: string, cost: number): SaleLine => ({
	name,
	quantity: 1,
	unitPrice: cost,
	cost,
	taxable: true,
});

/** The lines always add up to the amount. The typed amount is a line of its own. */
export const createSaleLines = (
	{ productsAndServices, typedAmount }: AmountFormValues,
	customService: string,
): SaleLine[] => [
	...(typedAmount ? [createLine(customService, typedAmount)] : []),
	...productsAndServices
		.filter(({ selected }) => selected)
		.map((row) => createLine(row.name.trim() || customService, getPrice(row))),
];
