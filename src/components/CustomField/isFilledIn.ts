import type { CustomFieldValue } from "@/utils/customFields";

/** Whether the field has a value that would be missed. */
export const isFilledIn = (field: CustomFieldValue): boolean =>
	[
		field.valueText,
		field.valueTrueFalse,
		field.valueNumeric,
		field.valueDropdown,
		field.valueLink?.url,
		field.valueArea?.length,
		field.valueArea?.width,
	].some(Boolean);
