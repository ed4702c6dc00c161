import type { CustomFieldValue } from "@/components/CustomField";
import type { TimeRange } from "@/components/InputDateTime";
import {
	DEFAULT_DURATION_UNIT,
	DEFAULT_DURATION_VALUE,
	DEFAULT_RECURRENCE_OPTION,
	type DurationPeriod,
	RecurrenceOptions,
} from "@/components/RecurringScheduler";
import type { CardLineItem } from "@/features/LineItem";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import type { NewVisit } from "@/hooks/useVisitCreate";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedController, createTypedUseSetField, createTypedUseWatch } from "@/tessaline";
import type { JobCreateMutationVariables } from "./jobSaving.generated";

/** A line item of the new job. Without the right to see prices, those of the quote are missing. */
export interface JobLineItem extends CardLineItem {
	unitCost?: number | null;
	quoteLineItemId?: string | null;
}

interface Invoicing {
	invoicingType: BillingStrategy;
	invoicingSchedule: BillingFrequencyEnum;
	recurrence?: string;
}

/** A job that was made from this draft, and the input it was made with. Later input isn't in it. */
export interface CreatedJob {
	id: string;
	input: JobCreateMutationVariables["input"];
	/** The visits that were last sent for it, until their outcome is known. */
	sentVisits?: SentVisits;
}

export interface SentVisits {
	visits: NewVisit[];
	/** The time by the phone's clock, in milliseconds. */
	at: number;
}

/** The values of the form for a new job. Its components read and write them by name. */
export interface JobCreateFormState {
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	/** The property of a new client once the service has created it. */
	createdPropertyId?: string;
	/** The job once the service has created it. */
	createdJob?: CreatedJob;
	quoteId?: string;
	requestId?: string;
	jobTitle?: string;
	instructions?: string;
	/** Empty for no salesperson. */
	salespersonId?: string;
	customFields: CustomFieldValue[];
	lineItems: JobLineItem[];
	jobForms: { id: string; name: string }[];
	scheduleLater: boolean;
	/** Calendar days, stored as midnight in the phone's time zone, in order. */
	startDates: Date[];
	/**
	 * The times of each visit in the account's time zone. The day of these dates is ignored. Without `startTime` the
	 * visits are at any time.
	 */
	time: TimeRange;
	/** As chosen. `getRecurrence` tells which recurrence applies. */
	recurrenceOption: RecurrenceOptions;
	/** A string while the input isn't a number. */
	durationValue: number | string;
	durationUnit: DurationPeriod;
	assignedTeam: { id: string; name: string }[];
	arrivalWindow?: { durationInMinutes?: number };
	/** One-off and recurring jobs keep separate choices while the user switches between them. */
	invoicingOneOff: Invoicing;
	invoicingRecurring: Invoicing;
	jobType?: string;
	startAt?: Date;
}

export const DEFAULT_INVOICING_ONE_OFF: Invoicing = {
	invoicingType: BillingStrategy.FIXED_PRICE,
	invoicingSchedule: BillingFrequencyEnum.ON_COMPLETION,
};
export const DEFAULT_INVOICING_RECURRING: Invoicing = {
	invoicingType: BillingStrategy.VISIT_BASED,
	invoicingSchedule: BillingFrequencyEnum.PERIODIC,
};

export const DEFAULT_FORM_STATE: JobCreateFormState = {
	customFields: [],
	lineItems: [],
	jobForms: [],
	scheduleLater: false,
	startDates: [],
	time: {},
	recurrenceOption: DEFAULT_RECURRENCE_OPTION,
	durationValue: DEFAULT_DURATION_VALUE,
	durationUnit: DEFAULT_DURATION_UNIT,
	assignedTeam: [],
	invoicingOneOff: DEFAULT_INVOICING_ONE_OFF,
	invoicingRecurring: DEFAULT_INVOICING_RECURRING,
	startAt: new Date(),
};

type JobRecurrence = Pick<JobCreateFormState, "startDates" | "recurrenceOption">;

/** The recurrence that applies. Only a single day repeats; once one is left, the earlier choice applies again. */
export const getRecurrence = ({
	startDates,
	recurrenceOption,
}: JobRecurrence): RecurrenceOptions =>
	startDates.length === 1 ? recurrenceOption : RecurrenceOptions.DoesNotRepeat;

/** The times that apply. Visits as needed have none; with another recurrence, the earlier ones apply again. */
export const getVisitTimes = ({
	time,
	...recurrence
}: JobRecurrence & Pick<JobCreateFormState, "time">): TimeRange =>
	getRecurrence(recurrence) === RecurrenceOptions.AsNeeded ? {} : time;

export const JobField = createTypedController<JobCreateFormState>();
export const useWatchJob = createTypedUseWatch<JobCreateFormState>();
export const useWriteJob = createTypedUseSetField<JobCreateFormState>();
