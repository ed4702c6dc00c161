import { z } from "zod";
import { createInitialInvoice } from "@/features/Invoice/forScreens";
import { TaxCalculationMethodType } from "@/graphql/enums";
import { CLIENT_ID_FIELD, type NewRecordDefaults } from "./definition";
import {
	categorySchema,
	costModifierTypeSchema,
	customFieldsField,
	disclaimerField,
	LINE_ITEMS_FIELD,
	lineItemSchema,
	lineItemsField,
	optional,
	taxRateIdField,
} from "./fields";
import { PAYMENT_TYPES } from "./recordInvoicePayment";

export interface InvoiceFormRights {
	canUseCustomFields: boolean;
}

const { name, description, quantity, unitPrice, taxable } = lineItemSchema.shape;
const invoiceLineItemSchema = z.strictObject({
	name,
	description,
	quantity,
	unitPrice,
	taxable,
	category: optional(categorySchema),
	date: optional(z.iso.date()).describe("The date the service for this line item was performed"),
});

/** The terms and texts of a typed invoice. */
export const buildInitialInvoice = ({ account }: NewRecordDefaults) =>
	createInitialInvoice({ account, customFieldConfigurations: [] });

export const buildInvoiceFormSchema = (
	{ canUseCustomFields }: InvoiceFormRights,
	defaults: NewRecordDefaults,
) =>
	z
		.strictObject({
			[CLIENT_ID_FIELD]: z.string().describe("The ID of the client for this invoice"),
			contractDisclaimer: disclaimerField,
			customFields: customFieldsField(canUseCustomFields),
			discount: optional(
				z.strictObject({ discountRate: z.number(), discountType: costModifierTypeSchema }),
			),
			issuedDate: optional(z.iso.date()),
			[LINE_ITEMS_FIELD]: lineItemsField(invoiceLineItemSchema).describe(
				"The line items for this invoice. Use products and services from the available list when possible.",
			),
			subject: optional(z.string()).describe(
				"The client-facing subject line on the invoice. Null for the business's usual one.",
			),
			message: optional(z.string()).describe("A customized message shown to the client"),
			tax: z.strictObject({
				taxCalculationMethod: z
					.enum(TaxCalculationMethodType)
					.default(TaxCalculationMethodType.EXCLUSIVE),
				taxRateId: taxRateIdField("client"),
			}),
			dueDetails: z
				.strictObject({
					dueDate: optional(z.iso.date()),
					invoiceNet: optional(z.int().min(0)).describe(
						"The amount of days the invoice is due after it was issued. Null for the business's usual terms.",
					),
				})
				.transform(({ dueDate, invoiceNet }) => ({
					dueDate,
					invoiceNet: dueDate
						? null
						: (invoiceNet ?? Number(buildInitialInvoice(defaults).invoiceNet)),
				})),
			paymentMethod: optional(z.enum(PAYMENT_TYPES)).describe(
				"How the client HAS ALREADY paid. Null if nothing has been paid yet, also when the user says how the client is going to pay.",
			),
			paymentAmount: optional(z.number().positive()).describe(
				"The amount of money that the client HAS ALREADY paid. Null if nothing has been paid yet, or if the invoice has been paid in full.",
			),
		})
		.refine((form) => form.paymentAmount === null || form.paymentMethod !== null, {
			message: "Payment method is required when payment amount is provided",
			path: ["paymentAmount"],
		});

export type InvoiceForm = z.infer<ReturnType<typeof buildInvoiceFormSchema>>;
