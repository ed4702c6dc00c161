import type { UnsavedLineItem } from "@/features/LineItem";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedUseWatch } from "@/tessaline";
import { type AssessmentValue, buildAssessment } from "../../utils/assessment";

/** What the form of a new request holds, besides the answers to the business's own questions. */
export interface RequestCreateFormState {
	client?: SelectedClient;
	property?: PickedProperty;
	title?: string;
	/** Absent if no assessment is planned. */
	assessment?: AssessmentValue;
	lineItems: UnsavedLineItem[];
}

/** The initial values of a new request, with the slot of the schedule from which it was begun. */
export const createInitialRequest = ({
	client,
	...freeTime
}: { client?: SelectedClient } & Parameters<
	typeof buildAssessment
>[0]): RequestCreateFormState => ({
	client: client && {
		id: client.id,
		name: client.name,
		secondaryName: client.secondaryName,
		isCompany: client.isCompany,
		isLead: client.isLead,
		clientProperties: client.clientProperties,
	},
	assessment: buildAssessment(freeTime),
	lineItems: [],
});

export const useWatchRequest = createTypedUseWatch<RequestCreateFormState>();
