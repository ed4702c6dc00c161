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
import { idsOf } from "@/utils/changeList";
import type { JobCreateFormState, JobLineItem } from "./formState";
import type { JobCreateMutationVariables } from "./useJobCreate.generated";

export type JobCreateAttributes = JobCreateMutationVariables["input"];

type Times = (time: Date) => string;

/** As the phone's calendar shows it: that is how the form holds a day. */
const formatDay = (day: Date) => format(day, "yyyy-MM-dd");

/** A price that the phone never got is left out: the quote's own holds then. */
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
	const { startDates, time, recurrenceOption, assignedTeam } = values;
	const shared = { notifyTeam: false, assignedTo: idsOf(assignedTeam) };
	// Each of several days gets a visit of its own, once the job is there.
	if (startDates.length > 1) return { createVisits: false, ...shared };
	const [start] = startDates;
	const write = (at: Date | undefined) => (start && at ? formatTime(at) : undefined);
	return {
		createVisits: recurrenceOption !== RecurrenceOptions.AsNeeded,
		...shared,
		startTime: write(time.startTime),
		endTime: write(time.endTime),
		recurrence: start && computeBasicRecurrence(start, recurrenceOption),
	};
}

export function getInvoicingData(values: JobCreateFormState) {
	const { invoicingType, invoicingSchedule } = doVisitsRepeat(values.recurrenceOption)
		? values.invoicingRecurring
		: values.invoicingOneOff;
	const recurrence = doVisitsRepeat(values.recurrenceOption)
		? computeBasicInvoicingRecurrence(values.startDates[0], invoicingSchedule)
		: undefined;
	return { invoicingType, invoicingSchedule, recurrence };
}

/** The new job as the service takes it. `formatTime` writes a time as the account's clock shows it. */
export function createSubmitData(
	values: JobCreateFormState,
	formatTime: Times,
): JobCreateAttributes {
	const { selectedProperty, createdPropertyId, scheduleLater, startDates, invoicingOneOff } =
		values;
	const common = {
		propertyId: selectedProperty?.address?.id ?? createdPropertyId ?? "",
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
	// What is no number is sent as none, which the service refuses: without one, no visit would be planned.
	const durationValue = Math.floor(Number(values.durationValue)) || 0;
	const { durationUnit: durationUnits } = values;
	return {
		...common,
		timeframe: doVisitsRepeat(values.recurrenceOption)
			? { startAt, durationValue, durationUnits }
			: { startAt },
		scheduling: getSchedulingData(values, formatTime),
		invoicing: getInvoicingData(values),
		arrivalWindow: values.time.startTime && values.arrivalWindow,
	};
}

/** A visit for each chosen day, at the form's hours of the account's clock. */
export function buildVisitsData(values: JobCreateFormState, timeZone: string) {
	const { startDates, time, assignedTeam, jobTitle: title, instructions } = values;
	const [start, end] = [time.startTime, time.startTime && time.endTime].map(
		(at) => at && format(new TZDate(+at, timeZone), "HH:mm"),
	);
	// The night ends on the next day.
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

/** The visits that a new job is to have; nothing where the service plans them by a rule. */
export function planVisits(values: JobCreateFormState, timeZone: string): NewVisit[] | undefined {
	const { scheduleLater, startDates, recurrenceOption, assignedTeam } = values;
	if (!scheduleLater && startDates.length < 2 && doVisitsRepeat(recurrenceOption))
		return recurrenceOption === RecurrenceOptions.AsNeeded ? [] : undefined;
	if (!scheduleLater && startDates.length) return buildVisitsData(values, timeZone);
	const schedule = { teamMemberIdsToAssign: idsOf(assignedTeam) };
	return [{ title: values.jobTitle, instructions: values.instructions, schedule }];
}

/** Rounds up to the next half hour of the phone's clock. */
export function getNextHalfHour(from: Date = new Date()): Date {
	const minute = 60_000;
	const seconds = Math.round(+from / 1000) * 1000;
	const next = new Date(Math.ceil(seconds / minute) * minute);
	next.setMinutes(Math.ceil(next.getMinutes() / 30) * 30);
	return next;
}
