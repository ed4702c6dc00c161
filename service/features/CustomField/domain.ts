import { customFieldConfigurationsOf, mergeCustomFields } from "../../core/customFields";
import type { Records } from "../../core/records";
import type { Domain, Fields, Row } from "../../core/types";

const connectionOf = (nodes: readonly Fields[]) => ({ nodes, totalCount: nodes.length });

/** A custom field's value, whose name depends on the field's kind, such as `valueText`. */
const getValue = (customField: Fields): unknown => {
	const valueName = Object.keys(customField).find((name) => name.startsWith("value"));
	return valueName && customField[valueName];
};

/**
 * The initial values of a new record: fields that are configured for it take over the value of the record that
 * it is made from.
 */
function initialCustomFields(appliesTo: string, sources: (Row | null | undefined)[], db: Records) {
	const sourceFields: Fields[] = sources.flatMap((source) => source?.customFields ?? []);
	const inputs: Fields[] = [];
	for (const { id, __typename, transferedFromId } of customFieldConfigurationsOf(db, appliesTo)) {
		const sourceField = sourceFields.find(
			({ customFieldConfigurationId }) => customFieldConfigurationId === transferedFromId,
		);
		if (!sourceField) continue;
		const kind = __typename.replace("CustomFieldConfiguration", "");
		inputs.push({ customFieldConfigurationId: id, [`value${kind}`]: getValue(sourceField) });
	}
	const sourceIds = sources.map((source) => source?.id).join("/");
	const owner = `new ${appliesTo} of ${sourceIds}`;
	return connectionOf(mergeCustomFields(db, { owner, appliesTo, inputs }));
}

export const query: Domain["query"] = {
	customFieldConfigurations: ({ model }, { db }) =>
		connectionOf(customFieldConfigurationsOf(db, model)),
	blankClient: (_, { db }) => ({
		customFields: mergeCustomFields(db, { owner: "blank client", appliesTo: "ALL_CLIENTS" }),
		properties: [
			{
				customFields: mergeCustomFields(db, {
					owner: "blank property",
					appliesTo: "ALL_PROPERTIES",
				}),
			},
		],
	}),
	jobDefaultCustomFieldValues: ({ clientId, propertyId, quoteId }, { db }) =>
		initialCustomFields("ALL_JOBS", [db.get(quoteId), db.get(propertyId), db.get(clientId)], db),
	quoteDefaultCustomFieldValues: ({ clientId, propertyId }, { db }) =>
		initialCustomFields("ALL_QUOTES", [db.get(propertyId), db.get(clientId)], db),
	invoiceDefaultCustomFieldValues: ({ clientId, jobId }, { db }) =>
		initialCustomFields("ALL_INVOICES", [db.get(jobId), db.get(clientId)], db),
};
