import isEqual from "fast-deep-equal";
import { BillingFrequencyEnum } from "@/graphql/enums";
import { type FormHandle, getDefaultValues } from "@/tessaline";
import { type JobCreateFormState, recurrenceOf } from "./formState";

/** Describes for analytics how the form was used. */
export function prepareFormDataForAmplitudeEvent(
	{ getValues, control }: Pick<FormHandle<JobCreateFormState>, "getValues" | "control">,
	isCompleted = false,
) {
	const values = getValues();
	const defaults = getDefaultValues(control);
	const { lineItems } = values;
	const changed = (Object.keys(values) as (keyof JobCreateFormState)[]).filter(
		(name) => !isEqual(values[name], defaults[name]),
	);
	return {
		completed_form: isCompleted,
		one_off_or_recurring: recurrenceOf(values),
		line_items_field: JSON.stringify({ count: lineItems.length, line_items: lineItems }),
		chose_invoice_reminder: values.invoicingOneOff.invoicingSchedule !== BillingFrequencyEnum.NEVER,
		assigned_team: JSON.stringify(values.assignedTeam),
		interacted_with_count: changed.length,
		job_title: values.jobTitle,
		job_instructions: values.instructions,
	};
}
