import { z } from "zod";
import { countNewClient, inlineClientSaving } from "@/features/Client";
import { FORM_NAMES } from "../tools/catalogue";
import { createWorkObjectUsingGql } from "./createWorkObjectUsingGql";
import { fetchCustomFieldsForClientsHandler } from "./customFieldLookups";
import {
	FORM_INITIALIZE_EVENT,
	type FormDefinition,
	type LookupHandler,
	type SubmitParameters,
} from "./definition";
import {
	addressSchema,
	customFieldsField,
	formCustomFieldToGraphql,
	optional,
	withoutNulls,
} from "./fields";
import { listForModel } from "./listForModel";
import { SEARCH_FOR_CLIENT_NAMES_QUERY } from "./lookupQueries";
import { queryService } from "./queryService";

const FIRST_NAME_FIELD = "firstName";
const LAST_NAME_FIELD = "lastName";

interface Rights {
	canUseCustomFields: boolean;
}

const buildValidationSchema = ({ canUseCustomFields }: Rights) =>
	z.strictObject({
		billingAddress: optional(addressSchema),
		companyName: optional(z.string()),
		customFields: customFieldsField(canUseCustomFields),
		email: optional(
			z.strictObject({
				address: z.email(),
				primary: z.boolean().default(true).describe("Whether this is the client's primary email"),
			}),
		),
		[FIRST_NAME_FIELD]: z.string(),
		[LAST_NAME_FIELD]: z.string(),
		isCompany: z.boolean().default(false).describe("Whether the client is a company"),
		title: optional(z.enum(["DR", "MISS", "MR", "MRS", "MS"])),
		phoneNumber: optional(
			z.strictObject({
				number: z.string(),
				primary: z
					.boolean()
					.default(true)
					.describe("Whether this is the client's primary phone number"),
				smsAllowed: z
					.boolean()
					.default(true)
					.describe("Whether the phone number can receive text messages"),
			}),
		),
		property: z.strictObject({
			name: optional(z.string()).describe("A nickname for the property"),
			address: addressSchema,
		}),
	});

const checkForDuplicateClientNamesHandler: LookupHandler = {
	async handler({ dependencies: { apiClient }, form }) {
		const searchTerm = [form[FIRST_NAME_FIELD], form[LAST_NAME_FIELD]]
			.map((name) => name ?? "")
			.join(" ")
			.trim();
		if (!searchTerm) return undefined;
		const { search } = await queryService(apiClient, SEARCH_FOR_CLIENT_NAMES_QUERY, { searchTerm });
		if (!search.nodes.length) return undefined;
		const { text } = listForModel(search.nodes, { indentation: 0 });
		return [
			"The following clients already exist in the system:",
			text,
			"If the client being created appears to be a duplicate of an existing client, notify the user that a client\n    with that name already exists, and ask them if they still want to proceed.",
		].join("\n\n    ");
	},
	onError: () => "Error checking for duplicate client names.",
};

async function createClientViaGraphql({ userData, apiClient, saveOnce }: SubmitParameters) {
	const form = buildValidationSchema({ canUseCustomFields: true }).parse(userData);
	const { billingAddress, customFields, email, phoneNumber, property, ...names } = form;
	const client = await saveOnce(inlineClientSaving(apiClient), {
		...withoutNulls(names),
		billingAddress: billingAddress ? withoutNulls(billingAddress) : undefined,
		customFields: customFields?.map(formCustomFieldToGraphql),
		emails: email ? [email] : undefined,
		phones: phoneNumber ? [phoneNumber] : [],
		properties: [{ address: withoutNulls(property.address), name: property.name ?? undefined }],
	});
	countNewClient(apiClient.cache);
	return client;
}

export const clientCreateFormDefinition = (rights: Rights): FormDefinition => ({
	name: FORM_NAMES.CLIENT_CREATE,
	validationSchema: buildValidationSchema(rights),
	handlers: new Map([
		[FORM_INITIALIZE_EVENT, rights.canUseCustomFields ? [fetchCustomFieldsForClientsHandler] : []],
		[FIRST_NAME_FIELD, [checkForDuplicateClientNamesHandler]],
		[LAST_NAME_FIELD, [checkForDuplicateClientNamesHandler]],
	]),
	onSubmit: (params) =>
		createWorkObjectUsingGql({
			objectType: "Client",
			params,
			executeMutation: createClientViaGraphql,
			idExtractor: ({ id }) => id,
		}),
});
