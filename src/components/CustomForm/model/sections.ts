import type {
	FormItemFields,
	FormItemGroupFields,
	FormSectionFields,
} from "@/providers/FormSubmissionQueue/questions";

/** Phones hide questions that set a field of another record, except for these. */
const MAPPING_ALLOWLIST = [{ objectName: "SourceAttribution", fieldName: "source_text" }];
const HIDDEN_ITEM_TYPES = ["appointmentpicker", "servicesselect"];

type Entry = FormItemFields | FormItemGroupFields;

export const isItemGroup = (entry: Entry): entry is FormItemGroupFields => "items" in entry;

/** In the business's order. Entries with the same number keep their order. */
export const sortByOrder = <Sorted extends { sortOrder: number }>(
	entries: readonly Sorted[],
): Sorted[] => [...entries].sort((one, other) => one.sortOrder - other.sortOrder);

function isVisible({ mappings, type }: FormItemFields): boolean {
	const isAllowed =
		!mappings?.length ||
		mappings.some(({ objectName, fieldName }) =>
			MAPPING_ALLOWLIST.some(
				(allowed) => allowed.objectName === objectName && allowed.fieldName === fieldName,
			),
		);
	return isAllowed && !HIDDEN_ITEM_TYPES.includes(type);
}

/** The visible entries of a section, in order. A group is visible if any of its questions is. */
export const getSectionItems = ({ items, itemGroups }: FormSectionFields): Entry[] =>
	sortByOrder<Entry>([
		...(items?.nodes ?? []).filter(isVisible),
		...(itemGroups?.nodes ?? []).filter((group) => group.items?.nodes.some(isVisible)),
	]);

export function processFormSections(
	sections: readonly FormSectionFields[] = [],
	filterEmptySections = false,
): FormSectionFields[] {
	if (!filterEmptySections) return sortByOrder(sections);
	return sortByOrder(sections.filter((section) => getSectionItems(section).length > 0));
}
