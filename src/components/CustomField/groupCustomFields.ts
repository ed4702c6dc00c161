import type { CustomFieldValue } from "@/utils/customFields";
import { isKnownField } from "./customFieldAttributes";

/** One of the account's own fields, or all the fields of an app. */
export interface CustomFieldGroup<Field extends CustomFieldValue = CustomFieldValue> {
	customFields: Field[];
	applicationId: string | null;
	applicationName: string | null;
	applicationUrl: string | null;
	/** Includes archived fields. */
	nonEditableCount: number;
}

/** Only a text can be empty; fields of all other types have a value. */
const isArchivedEmpty = (field: CustomFieldValue) =>
	field.customFieldConfiguration.archived &&
	field.__typename === "CustomFieldText" &&
	field.valueText === "";

/** The fields in their order. Those of one app are grouped at the position of the first. */
export function groupCustomFields<Field extends CustomFieldValue>(
	customFields: readonly Field[],
	hideArchivedEmpty = false,
): CustomFieldGroup<Field>[] {
	const groups: CustomFieldGroup<Field>[] = [];
	const sorted = customFields
		.filter((field) => isKnownField(field) && !(hideArchivedEmpty && isArchivedEmpty(field)))
		.sort((a, b) => a.customFieldConfiguration.sortOrder - b.customFieldConfiguration.sortOrder);
	for (const field of sorted) {
		const { app, readOnly } = field.customFieldConfiguration;
		let group = groups.find(({ applicationId }) => applicationId && applicationId === app?.id);
		if (!group) {
			group = {
				customFields: [],
				applicationId: app?.id ?? null,
				applicationName: app?.name ?? null,
				applicationUrl: app?.logoUrl ?? null,
				nonEditableCount: 0,
			};
			groups.push(group);
		}
		group.customFields.push(field);
		if (readOnly) group.nonEditableCount += 1;
	}
	return groups;
}
