import { idOf, type Records } from "../../core/records";
import { roundToCents } from "./amounts";

/** The sample business's services: name, price, description. */
export const services = {
	"Lawn mowing": [58, "Mow, trim the edges and blow the clippings off paths and drive."],
	"Spring clean-up": [245, "Power rake, clear the beds and haul the debris away."],
	"Core aeration": [120, "Aerate front and back lawn; plugs stay to break down."],
	"Fertilizer application": [75, "Slow-release 24-6-12, watered in."],
	"Weed control": [95, "Selective broadleaf treatment. Keep pets off for 24 hours."],
	"Hedge trimming": [85, "Per hour, cuttings removed."],
	"Sod installation": [3.25, "Per square foot, ground prepared and levelled."],
	"Irrigation start-up": [110, "Pressurize, check every zone and adjust the heads."],
	"Irrigation repair": [95, "Per hour, parts extra."],
	"Tree pruning": [160, "Crown thinning up to 6 m."],
	"Garden bed maintenance": [65, "Per hour: weeding, edging and deadheading."],
	"Fall leaf removal": [180, "Rake, bag and remove."],
	"Landscape design consultation": [350, "Two site meetings and a plan drawn to scale."],
	"Snow clearing": [55, "Drive, walks and steps within 24 hours of snowfall."],
} as const;
const products = {
	"Black mulch": [68, "Per cubic yard, delivered."],
	"Perennial, 1 gallon": [24, "Hardy to zone 3."],
	"Pop-up sprinkler head": [18, ""],
	"River rock": [95, "Per cubic yard, 40 mm."],
} as const;

const catalogue: Record<string, readonly [price: number, description: string]> = {
	...services,
	...products,
};
/** A line item with the catalogue's price. `otherFields` replace or add to what the catalogue has. */
export type SampleLineItem = [name: string, quantity?: number, otherFields?: object];

const categoryOf = (name: string) => (name in products ? "PRODUCT" : "SERVICE");
const internalCostOf = (price: number) => roundToCents(price * 0.45);

export function createSampleProducts(db: Records) {
	for (const [name, [price, description]] of Object.entries(catalogue))
		db.create(
			"ProductOrService",
			{
				name,
				description,
				category: categoryOf(name),
				defaultUnitCost: price,
				internalUnitCost: internalCostOf(price),
				markup: 0,
				taxable: true,
				visible: true,
			},
			name,
		);
}

/** Creates line items of a request, quote, job or invoice, whose seed name is `ownerName`. */
export function createSampleLineItems(
	db: Records,
	ownerType: string,
	ownerName: string | number,
	lineItems: SampleLineItem[],
) {
	for (const [index, [name, quantity = 1, otherFields]] of lineItems.entries()) {
		const [unitPrice, description] = catalogue[name] ?? [0, ""];
		db.create(
			`${ownerType}LineItem`,
			{
				[`${ownerType.toLowerCase()}Id`]: idOf(ownerType, ownerName),
				name,
				description,
				category: categoryOf(name),
				quantity,
				unitPrice,
				unitCost: internalCostOf(unitPrice),
				taxable: true,
				...otherFields,
			},
			`${ownerName}/${index}`,
		);
	}
}
