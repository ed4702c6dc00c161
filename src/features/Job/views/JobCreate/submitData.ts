import { customFieldCreateAttributes } from "@/components/CustomField";
import {
	computeBasicInvoicingRecurrence,
	computeBasicRecurrence,
	doVisitsRepeat,
	RecurrenceOptions,
} from "@/components/RecurringScheduler";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { idsOf } from "@/utils/mergeListChanges";
import { formatDay } from "./formatDay";
import {
	getRecurrence,
	getVisitTimes,
	type JobCreateFormState,
	type JobLineItem,
} from "./formState";
import type { JobCreateMutationVariables } from "./jobSaving.generated";

export type JobCreateAttributes = JobCreateMutationVariables["input"];

type FormatTime = (time: Date) => string;

/** GraphQL's largest `Int`. For a larger one, the service can't say what is wrong. */
const MAX_INT = 2 ** 31 - 1;

/** A price that the user can't see is left out, so that the quote's price applies. */
const getLineItemAttributes = ({
	name,
	category = ProductsAndServicesCategory.SERVICE,
	description,
	unitCost,
	unitPrice,
	quantity,
	taxable,
	quoteLineItemId,
}: JobLineItem) => ({
	name,
	category: category.toUpperCase() as ProductsAndServicesCategory,
	description,
	unitCost: unitCost ?? undefined,
	unitPrice: unitPrice ?? undefined,
	quantity,
	taxable,
	quoteLineItemId: quoteLineItemId ?? undefined,
	saveToProductsAndServices: false,
});

export function getSchedulingData(values: JobCreateFormState, formatTime: FormatTime) {
	const { startDates, assignedTeam } = values;
	const visitDefaults = { notifyTeam: false, assignedTo: idsOf(assignedTeam) };
	// If there are several days, their visits are created separately after the job.
	if (startDates.length > 1) return { createVisits: false, ...visitDefaults };
	const [startDate] = startDates;
	const recurrence = getRecurrence(values);
	const { startTime, endTime } = getVisitTimes(values);
	return {
		createVisits: recurrence !== RecurrenceOptions.AsNeeded,
		...visitDefaults,
		startTime: startDate && startTime ? formatTime(startTime) : undefined,
		endTime: startDate && endTime ? formatTime(endTime) : undefined,
		recurrence: startDate && computeBasicRecurrence(startDate, recurrence),
	};
}

export function getInvoicingData(values: JobCreateFormState) {
	const visitsRepeat = doVisitsRepeat(getRecurrence(values));
	const { invoicingType, invoicingSchedule } = visitsRepeat
		? values.invoicingRecurring
		: values.invoicingOneOff;
	const recurrence = visitsRepeat
		? computeBasicInvoicingRecurrence(values.startDates[0], invoicingSchedule)
		: undefined;
	return { invoicingType, invoicingSchedule, recurrence };
}

/** Converts the form's values to the mutation's input. `formatTime` formats a time in the account's time zone. */
export function createSubmitData(
	values: JobCreateFormState,
	formatTime: FormatTime,
): JobCreateAttributes {
	const { selectedClient, selectedProperty, createdPropertyId } = values;
	const { scheduleLater, startDates, invoicingOneOff } = values;
	// A client who was typed never gets the property of one who was selected before.
	const propertyId = selectedClient ? selectedProperty?.address?.id : createdPropertyId;
	const commonAttributes = {
		propertyId: propertyId ?? "",
		title: values.jobTitle,
		instructions: values.instructions,
		lineItems: values.lineItems.map(getLineItemAttributes),
		quoteId: values.quoteId,
		requestId: values.requestId,
		customFields: customFieldCreateAttributes(values.customFields),
		jobFormIds: idsOf(values.jobForms),
		salespersonId: values.salespersonId || undefined,
	};
	if (scheduleLater) {
		const { invoicingType, invoicingSchedule } = invoicingOneOff;
		return {
			...commonAttributes,
			timeframe: {},
			scheduling: { createVisits: true, notifyTeam: false, assignedTo: idsOf(values.assignedTeam) },
			invoicing: { invoicingType, invoicingSchedule },
		};
	}
	const [startDate] = startDates;
	const startAt = startDate && formatDay(startDate);
	// 0 for an invalid input: the service refuses that, but would plan no visit without a value.
	const durationValue = Math.min(Math.floor(Number(values.durationValue)) || 0, MAX_INT);
	return {
		...commonAttributes,
		timeframe: doVisitsRepeat(getRecurrence(values))
			? { startAt, durationValue, durationUnits: values.durationUnit }
			: { startAt },
		scheduling: getSchedulingData(values, formatTime),
		invoicing: getInvoicingData(values),
		arrivalWindow: getVisitTimes(values).startTime ? values.arrivalWindow : undefined,
	};
}
