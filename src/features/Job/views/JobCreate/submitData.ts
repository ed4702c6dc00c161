import { TZDate } from "@date-fns/tz";
import { addDays } from "date-fns/addDays";
import { format } from "date-fns/format";
import { customFieldCreateAttributes } from "@/components/CustomField";
import {
	computeBasicInvoicingRecurrence,
	computeBasicRecurrence,
	doVisitsRepeat,
	RecurrenceOptions,
} from "@/components/RecurringScheduler";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import type { NewVisit } from "@/hooks/useVisitCreate";
import { idsOf } from "@/utils/mergeListChanges";
import {
	getRecurrence,
	getVisitTimes,
	type JobCreateFormState,
	type JobLineItem,
} from "./formState";
import type { JobCreateMutationVariables } from "./useJobCreate.generated";

export type JobCreateAttributes = JobCreateMutationVariables["input"];

type Times = (time: Date) => string;

/** In the phone's time zone, in which the form stores days. */
const formatDay = (day: Date) => format(day, "yyyy-MM-dd");

/** A price that the user can't see is left out, so that the quote's price applies. */
const lineItemAttributes = ({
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

export function getSchedulingData(values: JobCreateFormState, formatTime: Times) {
	const { startDates, assignedTeam } = values;
	const shared = { notifyTeam: false, assignedTo: idsOf(assignedTeam) };
	// If there are several days, their visits are created separately after the job.
	if (startDates.length > 1) return { createVisits: false, ...shared };
	const [start] = startDates;
	const recurrence = getRecurrence(values);
	const time = getVisitTimes(values);
	const write = (at: Date | undefined) => (start && at ? formatTime(at) : undefined);
	return {
		createVisits: recurrence !== RecurrenceOptions.AsNeeded,
		...shared,
		startTime: write(time.startTime),
		endTime: write(time.endTime),
		recurrence: start && computeBasicRecurrence(start, recurrence),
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
	formatTime: Times,
): JobCreateAttributes {
	const { selectedClient, selectedProperty, createdPropertyId } = values;
	const { scheduleLater, startDates, invoicingOneOff } = values;
	const common = {
		// A client who was typed never gets the property of one who was selected before.
		propertyId: (selectedClient ? selectedProperty?.address?.id : createdPropertyId) ?? "",
		title: values.jobTitle,
		instructions: values.instructions,
		lineItems: values.lineItems.map(lineItemAttributes),
		quoteId: values.quoteId,
		requestId: values.requestId,
		customFields: customFieldCreateAttributes(values.customFields),
		jobFormIds: idsOf(values.jobForms),
		salespersonId: values.salespersonId || undefined,
	};
	if (scheduleLater) {
		const { invoicingType, invoicingSchedule } = invoicingOneOff;
		return {
			...common,
			timeframe: {},
			scheduling: { createVisits: true, notifyTeam: false, assignedTo: idsOf(values.assignedTeam) },
			invoicing: { invoicingType, invoicingSchedule },
		};
	}
	const startAt = startDates[0] && formatDay(startDates[0]);
	// 0 for an invalid input: the service refuses that, but would plan no visit without a value.
	const durationValue = Math.floor(Number(values.durationValue)) || 0;
	const { durationUnit: durationUnits } = values;
	return {
		...common,
		timeframe: doVisitsRepeat(getRecurrence(values))
			? { startAt, durationValue, durationUnits }
			: { startAt },
		scheduling: getSchedulingData(values, formatTime),
		invoicing: getInvoicingData(values),
		arrivalWindow: getVisitTimes(values).startTime && values.arrivalWindow,
	};
}

/** Builds one visit for each selected day, at the form's times in the account's time zone. */
export function buildVisitsData(values: JobCreateFormState, timeZone: string) {
	const { startDates, time, assignedTeam, jobTitle: title, instructions } = values;
	const [start, end] = [time.startTime, time.startTime && time.endTime].map(
		(at) => at && format(new TZDate(+at, timeZone), "HH:mm"),
	);
	// A night visit ends on the next day.
	const nights = start && end && end <= start ? 1 : 0;
	return startDates.map((day) => ({
		schedule: {
			startAt: { date: formatDay(day), time: start, timezone: timeZone },
			endAt: { date: formatDay(addDays(day, nights)), time: end, timezone: timeZone },
			teamMemberIdsToAssign: idsOf(assignedTeam),
		},
		title,
		instructions,
	}));
}

/** The visits to create for a new job. Undefined if the service plans them by a recurrence rule. */
export function planVisits(values: JobCreateFormState, timeZone: string): NewVisit[] | undefined {
	const { scheduleLater, startDates, assignedTeam } = values;
	const recurrence = getRecurrence(values);
	if (!scheduleLater && doVisitsRepeat(recurrence))
		return recurrence === RecurrenceOptions.AsNeeded ? [] : undefined;
	if (!scheduleLater && startDates.length) return buildVisitsData(values, timeZone);
	const schedule = { teamMemberIdsToAssign: idsOf(assignedTeam) };
	return [{ title: values.jobTitle, instructions: values.instructions, schedule }];
}

/** Rounds up to the next half hour on the phone's clock. */
export function getNextHalfHour(from: Date = new Date()): Date {
	const minute = 60_000;
	const seconds = Math.round(+from / 1000) * 1000;
	const next = new Date(Math.ceil(seconds / minute) * minute);
	next.setMinutes(Math.ceil(next.getMinutes() / 30) * 30);
	return next;
}
