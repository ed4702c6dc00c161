import type { CustomFormFields } from "@/components/CustomForm";
import { readChosenSchedule, toSchedulePoints } from "@/components/InputDateTime";
import {
	mapImageToCreateAttributes,
	stringToCategory,
	type UnsavedLineItem,
} from "@/features/LineItem";
import { RequestSource } from "@/graphql/enums";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import { idsOf } from "@/utils/mergeListChanges";
import type { AssessmentValue } from "../../utils/assessment";
import { buildAnswers } from "../../utils/requestAnswers";
import type { RequestCreateFormState } from "./formState";
import type { RequestCreateMutationVariables } from "./useRequestCreate.generated";

export type RequestCreateInput = RequestCreateMutationVariables["input"];

export const mapLineItemsToCreateAttributes = (lineItems: readonly UnsavedLineItem[]) =>
	lineItems.map(({ name, description, category, quantity, unitPrice, taxable, image }) => ({
		name,
		description,
		category: stringToCategory(category),
		quantity,
		unitPrice: unitPrice || 0,
		taxable: taxable ?? true,
		image: mapImageToCreateAttributes(image),
		saveToProductsAndServices: false,
	}));

const createAssessmentInput = (assessment: AssessmentValue, timeZone: string) => ({
	instructions: assessment.instructions,
	schedule: {
		...toSchedulePoints(readChosenSchedule(assessment, timeZone), timeZone),
		teamMemberIdsToAssign: idsOf(assessment.assignedUsers?.nodes),
	},
});

/** Only the ids of the client and the property are sent. */
interface RequestValues extends Omit<RequestCreateFormState, "client" | "property"> {
	client?: { id: string };
	property?: { id: string };
}

/** The form's values as the service expects them. `form` contains the business's own questions. */
export const buildRequestCreateInput = (
	values: RequestValues,
	form: (CustomFormFields & { id: string }) | undefined,
	timeZone: string,
): RequestCreateInput => ({
	clientId: values.client?.id ?? "",
	propertyId: values.property?.id,
	title: values.title,
	source: RequestSource.INTERNAL,
	lineItems: mapLineItemsToCreateAttributes(values.lineItems),
	customFormInput: {
		formId: form?.id ?? "",
		// The form's values also contain the answers, by the names of their questions.
		items: buildAnswers(values as unknown as FormValues, form),
	},
	formIds: idsOf(values.assessment?.jobForms?.nodes),
	assessment: values.assessment && createAssessmentInput(values.assessment, timeZone),
});
