import { z } from "zod";
import { countNewQuote, quoteSaving } from "@/features/Quote/forScreens";
import { FORM_NAMES } from "../tools/catalogue";
import { createWorkObjectUsingGql } from "./createWorkObjectUsingGql";
import {
	CLIENT_ID_FIELD,
	FORM_INITIALIZE_EVENT,
	type FormDefinition,
	type LookupHandler,
	PROPERTY_ID_FIELD,
	type SubmitParameters,
} from "./definition";
import {
	buildLineItem,
	costModifier,
	customFieldsField,
	formCustomFieldToGraphql,
	LINE_ITEMS_FIELD,
	lineItemsField,
	optional,
	TAXABLE,
	withoutNulls,
	withoutPermission,
} from "./fields";
import {
	checkForDuplicateProductOrServiceHandler,
	fetchClientsHandler,
	fetchCustomFieldsForQuotesHandler,
	fetchProductsAndServicesHandler,
	fetchPropertiesForClientHandler,
	fetchTaxRates,
	fetchTaxRatesHandler,
	fetchTeamMembersHandler,
	formatTaxRatesForAgent,
} from "./lookups";

const TAX_RATE_ID_FIELD = "taxRateId";

interface Rights {
	canUseCustomFields: boolean;
	canSaveToProductsAndServices: boolean;
	canEditQuoteNotes: boolean;
	canAssignTeamMembers: boolean;
}

const buildValidationSchema = (rights: Rights) =>
	z.strictObject({
		[CLIENT_ID_FIELD]: z.string().describe("The ID of the client for this quote"),
		[PROPERTY_ID_FIELD]: z.string().describe("The ID of the property for this quote"),
		title: optional(z.string()).describe("A description of the quote"),
		message: optional(z.string()).describe("A customized message shown to the client"),
		quoteNumber: optional(z.int().positive()).describe(
			"A custom quote number (if not provided, will be auto-generated)",
		),
		deposit: optional(costModifier).describe("The deposit amount the client must pay"),
		discount: optional(costModifier),
		contractDisclaimer: optional(z.string()).describe("Client facing contract disclaimer text"),
		[LINE_ITEMS_FIELD]: lineItemsField(buildLineItem(rights)),
		customFields: customFieldsField(rights.canUseCustomFields),
		notes: rights.canEditQuoteNotes
			? z
					.array(z.strictObject({ message: z.string() }))
					.default([])
					.describe("Internal notes for this quote")
			: withoutPermission("The user does not have permission to create quote notes"),
		[TAX_RATE_ID_FIELD]: optional(z.string()).describe(
			"The ID of the tax rate to apply. Do not proactively ask the user for the value.",
		),
		salespersonId: rights.canAssignTeamMembers
			? optional(z.string()).describe("The ID of the team member (employee) who sold this quote")
			: withoutPermission("The user does not have permission to assign team members to quotes"),
	});

const fetchAndSetDefaultTaxRateHandler: LookupHandler = {
	async handler({ dependencies: { apiClient }, fillField }) {
		const rates = await fetchTaxRates(apiClient);
		const usual = rates.find((rate) => rate.default);
		if (usual) fillField({ fieldName: TAX_RATE_ID_FIELD, updatedValue: usual.id });
		return formatTaxRatesForAgent(rates);
	},
	onError: fetchTaxRatesHandler.onError,
};

async function createQuoteViaGraphql(
	{ userData, apiClient, saveOnce }: SubmitParameters,
	rights: Rights,
) {
	const form = buildValidationSchema(rights).parse(userData);
	const { clientId, propertyId, customFields, lineItems, notes, ...details } = form;
	const quote = await saveOnce(quoteSaving(apiClient), {
		attributes: {
			...withoutNulls(details),
			clientId,
			propertyId,
			customFields: customFields?.map(formCustomFieldToGraphql),
			lineItems: lineItems.map((item) => ({
				...withoutNulls(item),
				name: item.name,
				taxable: item.taxable ?? TAXABLE,
				saveToProductsAndServices: item.saveToProductsAndServices ?? false,
			})),
			notes: notes?.length ? notes : undefined,
		},
	});
	countNewQuote(apiClient.cache);
	return quote;
}

export const quoteCreateFormDefinition = (rights: Rights): FormDefinition => ({
	name: FORM_NAMES.QUOTE_CREATE,
	validationSchema: buildValidationSchema(rights),
	handlers: new Map([
		[
			FORM_INITIALIZE_EVENT,
			[
				fetchClientsHandler,
				fetchAndSetDefaultTaxRateHandler,
				...(rights.canAssignTeamMembers ? [fetchTeamMembersHandler] : []),
				...(rights.canUseCustomFields ? [fetchCustomFieldsForQuotesHandler] : []),
				fetchProductsAndServicesHandler,
			],
		],
		[CLIENT_ID_FIELD, [fetchPropertiesForClientHandler]],
		[LINE_ITEMS_FIELD, [checkForDuplicateProductOrServiceHandler]],
	]),
	onSubmit: (params) =>
		createWorkObjectUsingGql({
			objectType: "Quote",
			params,
			executeMutation: (given) => createQuoteViaGraphql(given, rights),
			idExtractor: ({ id }) => id,
		}),
});
