import type { UnsavedLineItem } from "@/features/LineItem";
import {
	type PickedProperty,
	type SelectedClient,
	toSelectedClient,
} from "@/modules/SelectClientAndProperty";
import { createTypedUseWatch } from "@/tessaline";
import { type AssessmentValue, buildAssessment, type ScheduleSlot } from "../../utils/assessment";

/** The values of the form for a new request, besides the answers to the business's own questions. */
export interface RequestCreateFormState {
	client?: SelectedClient;
	property?: PickedProperty;
	title?: string;
	/** Undefined if no assessment is planned. */
	assessment?: AssessmentValue;
	lineItems: UnsavedLineItem[];
}

/** The initial values of a new request, with the slot of the schedule from which it was begun. */
export const createInitialRequest = ({
	client,
	...scheduleSlot
}: ScheduleSlot & { client?: SelectedClient }): RequestCreateFormState => ({
	client: client && toSelectedClient(client),
	assessment: buildAssessment(scheduleSlot),
	lineItems: [],
});

export const useWatchRequest = createTypedUseWatch<RequestCreateFormState>();
