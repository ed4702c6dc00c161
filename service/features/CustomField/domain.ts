import { customFieldConfigurationsOf, mergeCustomFields } from "../../core/customFields";
import type { Records } from "../../core/records";
import type { Domain, Fields, Row } from "../../core/types";

const list = (nodes: readonly Fields[]) => ({ nodes, totalCount: nodes.length });

const valueIn = (field: Fields) =>
	Object.entries(field).find(([key]) => key.startsWith("value"))?.[1];

/**
 * The initial values of a new record: fields that are configured for it take over the value of the record that
 * it is made from.
 */
function defaults(db: Records, appliesTo: string, sources: (Row | null | undefined)[]) {
	const known: Fields[] = sources.flatMap((source) => source?.customFields ?? []);
	const owner = sources.map((source) => source?.id).join("/");
	const sent = customFieldConfigurationsOf(db, appliesTo).flatMap(
		({ id, __typename, transferedFromId }) => {
			const source = known.find((field) => field.customFieldConfigurationId === transferedFromId);
			if (!source) return [];
			const kind = __typename.replace("CustomFieldConfiguration", "");
			return [{ customFieldConfigurationId: id, [`value${kind}`]: valueIn(source) }];
		},
	);
	return list(mergeCustomFields(db, `new ${appliesTo} of ${owner}`, appliesTo, sent));
}

export const query: Domain["query"] = {
	customFieldConfigurations: ({ model }, { db }) => list(customFieldConfigurationsOf(db, model)),
	blankClient: (_, { db }) => ({
		customFields: mergeCustomFields(db, "blank client", "ALL_CLIENTS", []),
		properties: [{ customFields: mergeCustomFields(db, "blank property", "ALL_PROPERTIES", []) }],
	}),
	jobDefaultCustomFieldValues: ({ clientId, propertyId, quoteId }, { db }) =>
		defaults(db, "ALL_JOBS", [db.get(quoteId), db.get(propertyId), db.get(clientId)]),
	quoteDefaultCustomFieldValues: ({ clientId, propertyId }, { db }) =>
		defaults(db, "ALL_QUOTES", [db.get(propertyId), db.get(clientId)]),
	invoiceDefaultCustomFieldValues: ({ clientId, jobId }, { db }) =>
		defaults(db, "ALL_INVOICES", [db.get(jobId), db.get(clientId)]),
};
