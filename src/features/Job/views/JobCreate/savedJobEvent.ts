/*
 * Builds a flat record for an analytics event from the form's current values, and counts the
 * top-level fields that differ from the form's defaults.
 */
import isEqual from "fast-deep-equal";
import { BillingFrequencyEnum } from "@/graphql/enums";
import { type FormHandle, getDefaultValues } from "@/tessaline";
import { getRecurrence, type JobCreateFormState } from "./formState";

/** Describes for analytics how the form was used. */
export function prepareFormDataForAmplitudeEvent(
	{ getValues, control }: Pick<FormHandle<JobCreateFormState>, "getValues" | "control">,
	isCompleted = false,
) {
	const values = getValues();
	const initialValues = getDefaultValues(control);
	const { lineItems } = values;
	// Fields are compared by content, so a new array with equal items isn't a change. Editing both
	// the start and the end inside time counts as one changed field, not two.
	const changedFields = (Object.keys(values) as (keyof JobCreateFormState)[]).filter(
		(name) => !isEqual(values[name], initialValues[name]),
	);
	return {
		completed_form: isCompleted,
		one_off_or_recurring: getRecurrence(values),
		line_items_field: JSON.stringify({ count: lineItems.length, line_items: lineItems }),
		chose_invoice_reminder: values.invoicingOneOff.invoicingSchedule !== BillingFrequencyEnum.NEVER,
		assigned_team: JSON.stringify(values.assignedTeam),
		interacted_with_count: changedFields.length,
		job_title: values.jobTitle,
		job_instructions: values.instructions,
	};
}
