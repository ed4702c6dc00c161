import type { CustomFieldValue } from "@/utils/customFields";

/** Whether it holds anything that somebody could miss. */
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
