import type { MergeList } from "@/tessaline";
import { updateFieldDefaults } from "@/utils/customFields";
import { mergeCopiedLines } from "./mergeCopiedLines";

/** The lists of forms whose untouched entries take over newer defaults, by the name of the field. */
export const mergeLists: Readonly<Record<string, MergeList>> = {
	customFields: updateFieldDefaults,
	lineItems: mergeCopiedLines,
};
