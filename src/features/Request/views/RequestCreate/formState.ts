import type { UnsavedLineItem } from "@/features/LineItem";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedUseWatch } from "@/tessaline";
import type { AssessmentValue } from "../../utils/assessment";

/** What the form of a new request holds, besides the answers to the business's own questions. */
export interface RequestCreateFormState {
	client?: SelectedClient;
	property?: PickedProperty;
	title?: string;
	/** Absent if no assessment is planned. */
	assessment?: AssessmentValue;
	lineItems: UnsavedLineItem[];
}

export const useWatchRequest = createTypedUseWatch<RequestCreateFormState>();
