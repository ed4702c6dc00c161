import { z } from "zod";
import type { CustomFieldAttributes } from "@/components/CustomField";
import { buildUnsavedLineItem } from "@/features/LineItem";
import { CostModifierTypeEnum, ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import { retryRead } from "@/utils/unconfirmedRequests";
import type { NewRecordDefaults } from "./definition";

/*
 * Objects are strict: an unknown name, such as "price" for "unitPrice", must cause an error. Otherwise its
 * value would be lost silently.
 */

/** Null if the user hasn't mentioned it. */
export const optional = <Schema extends z.ZodType>(schema: Schema) =>
	// The compiler can't tell that null is a valid value, since it doesn't know the schema.
	schema.nullable().default(null as never);

/** A field that the user may not fill. The description tells the model why. */
export const withoutPermission = (description: string) =>
	z.null().default(null).describe(description);

export const addressSchema = z.strictObject({
	street1: optional(z.string()).describe("The first line of the street address"),
	street2: optional(z.string()).describe("The second line of the street address"),
	city: optional(z.string()),
	province: optional(z.string()).describe("The state or province of the address"),
	postalCode: optional(z.string()).describe("The zip or postal code of the address"),
	country: optional(z.string()),
});

const customFieldSchema = z.strictObject({
	customFieldConfigurationId: z
		.string()
		.describe("The customFieldConfigurationId of the custom field being changed"),
	customFieldValue: z.discriminatedUnion("type", [
		z.strictObject({
			type: z.literal("area"),
			length: z.number().describe("The length"),
			width: z.number().describe("The width"),
		}),
		z.strictObject({ type: z.literal("dropdown"), value: z.string() }),
		z.strictObject({ type: z.literal("numeric"), value: z.number() }),
		z.strictObject({ type: z.literal("text"), value: z.string() }),
		z.strictObject({ type: z.literal("true_false"), value: z.boolean() }),
	]),
});

export const customFieldsField = (canUseCustomFields: boolean) =>
	canUseCustomFields
		? optional(z.array(customFieldSchema))
		: withoutPermission("The user does not have permission to set custom fields");

export function formCustomFieldToGraphql({
	customFieldConfigurationId,
	customFieldValue: value,
}: z.infer<typeof customFieldSchema>): CustomFieldAttributes {
	switch (value.type) {
		case "area":
			return {
				customFieldConfigurationId,
				valueArea: { length: value.length, width: value.width },
			};
		case "dropdown":
			return { customFieldConfigurationId, valueDropdown: value.value };
		case "numeric":
			return { customFieldConfigurationId, valueNumeric: value.value };
		case "text":
			return { customFieldConfigurationId, valueText: value.value };
		case "true_false":
			return { customFieldConfigurationId, valueTrueFalse: value.value };
	}
}

export const disclaimerField = optional(z.string()).describe(
	"Client facing contract disclaimer text. Null for the business's usual text.",
);

const NO_TAX = "none";

/** `NO_TAX` isn't null: the model leaves out what nobody has mentioned, and that means the usual tax. */
export const taxRateIdField = (taxedRecord: string) =>
	optional(z.string()).describe(
		`The ID of the tax rate to apply. Null for the usual tax of this ${taxedRecord}, "${NO_TAX}" for no tax. Do not proactively ask the user for the value.`,
	);

/** The chosen tax, or else the usual one. Rejects if `readDefaultTaxRate` does: then nothing may be saved. */
export async function resolveTaxRateId(
	chosenTaxRateId: string | null,
	readDefaultTaxRate: () => Promise<{ id: string } | null | undefined>,
): Promise<string | undefined> {
	if (chosenTaxRateId) return chosenTaxRateId === NO_TAX ? undefined : chosenTaxRateId;
	return (await retryRead(readDefaultTaxRate))?.id;
}

/** The user is assigned, since work that has no team is on nobody's schedule. */
export const assignedToField = (work: string, { userId }: NewRecordDefaults) =>
	z
		.array(z.string())
		.default(userId ? [userId] : [])
		.describe(
			`The IDs of the team members (employees) assigned to the ${work}. Leave it out to assign the user. With an empty list, it is on nobody's schedule.`,
		);

export const LINE_ITEMS_FIELD = "lineItems";

export const buildLineItem = ({
	canSaveToProductsAndServices,
}: {
	canSaveToProductsAndServices: boolean;
}) =>
	z
		.strictObject({
			name: z.string().describe("The name of the line item."),
			description: optional(z.string()).describe("The description of the line item"),
			quantity: z.number().nullable().default(1).describe("The quantity of the line item"),
			unitPrice: optional(z.number()).describe("The price of the line item charged to the client"),
			unitCost: optional(z.number()).describe("The cost of the line item to your business"),
			taxable: optional(z.boolean()).describe("Whether the line item is taxable"),
			saveToProductsAndServices: canSaveToProductsAndServices
				? z
						.boolean()
						.default(false)
						.describe("Whether to save this line item to products and services for future use")
				: withoutPermission("The user does not have permission to save to products and services"),
		})
		.refine(({ unitPrice, unitCost }) => unitCost === null || unitPrice !== null, {
			message: "What has a cost also needs a price, which the client pays",
			path: ["unitPrice"],
		});

export const lineItemSchema = buildLineItem({ canSaveToProductsAndServices: true });

type DictatedLineItem = Partial<z.infer<typeof lineItemSchema>> & {
	name: string;
	category?: ProductsAndServicesCategory | null;
};

/** A dictated line item as the app's own forms hold it. */
export const toFormLineItem = ({
	unitPrice,
	category,
	saveToProductsAndServices: _,
	...item
}: DictatedLineItem) =>
	buildUnsavedLineItem(
		{ ...item, unitPrice: unitPrice ?? 0, category: category ?? undefined },
		randomUUID(),
	);

/** Marks the lines that the service keeps as products, too. The app's own forms create those by themselves. */
export const markLinesToSaveAsProducts = <Line>(
	lines: readonly Line[],
	dictatedItems: readonly DictatedLineItem[],
) =>
	lines.map((line, index) => ({
		...line,
		...(dictatedItems[index]?.saveToProductsAndServices && { saveToProductsAndServices: true }),
	}));

export const categorySchema = z.enum(ProductsAndServicesCategory);

/** Removes null fields, which the service would take for values. */
export const withoutNulls = <Values extends object>(values: Values) =>
	Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)) as {
		[Key in keyof Values]?: NonNullable<Values[Key]>;
	};

/** Refuses a form without line items before it is sent. */
export const lineItemsField = <Item extends z.ZodType>(item: Item) =>
	z.array(item).min(1, "At least one line item is required");

export const costModifierTypeSchema = z
	.enum(CostModifierTypeEnum)
	.describe("Whether this is a fixed amount (UNIT) or percentage (PERCENT)");
export const costModifierSchema = z.strictObject({
	rate: z.number(),
	type: costModifierTypeSchema,
});
