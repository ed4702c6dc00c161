import type { RefObject } from "react";
import type { Industry } from "@/graphql/enums";

/** The industry among a form's values. */
export interface IndustryValue {
	selectedIndustry?: Industry;
}

/** What the field needs of its form, whatever other values the form has. */
interface IndustryForm {
	setValue(name: "selectedIndustry", value: Industry, options: { shouldDirty: boolean }): void;
	setError(name: "selectedIndustry", error: { type: string; message: string }): void;
	clearErrors(name: "selectedIndustry"): void;
}

export type IndustryFormRef = RefObject<IndustryForm | null>;
