import type { CustomFieldValue } from "@/components/CustomField";
import {
	DEFAULT_DURATION_UNIT,
	DEFAULT_DURATION_VALUE,
	DEFAULT_RECURRENCE_OPTION,
	type DurationPeriod,
	type RecurrenceOptions,
} from "@/components/RecurringScheduler";
import type { CardLineItem } from "@/features/LineItem";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import type { NewVisit } from "@/hooks/useVisitCreate";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedController, createTypedUseWatch, createTypedUseWrite } from "@/tessaline";
import type { JobCreateMutationVariables } from "./useJobCreate.generated";

/** A line of the new job. Whoever may not see prices has none of the quote's. */
export interface JobLineItem extends CardLineItem {
	unitCost?: number | null;
	quoteLineItemId?: string | null;
}

interface Invoicing {
	invoicingType: BillingStrategy;
	invoicingSchedule: BillingFrequencyEnum;
	recurrence?: string;
}

/** A job that the draft knows as made, and what it was made of: what was typed since isn't in it. */
export interface MadeJob {
	id: string;
	input: JobCreateMutationVariables["input"];
	/** The visits that were sent for it last, until it is known what became of them. */
	sentVisits?: SentVisits;
}

export interface SentVisits {
	visits: NewVisit[];
	/** By the phone's clock, in milliseconds. */
	at: number;
}

/** What the form of a new job holds. Every part of it reads and writes these by name. */
export interface JobCreateFormState {
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	/** Of a client who was typed in, once the service has him. */
	createdPropertyId?: string;
	/** The job itself, once the service has it. */
	createdJob?: MadeJob;
	quoteId?: string;
	requestId?: string;
	jobTitle?: string;
	instructions?: string;
	/** An empty text for nobody. */
	salespersonId?: string;
	customFields: CustomFieldValue[];
	lineItems: JobLineItem[];
	jobForms: { id: string; name: string }[];
	scheduleLater: boolean;
	/** Days of the calendar, held as the phone's midnight, the first one first. */
	startDates: Date[];
	/**
	 * The hours of each visit, as the account's clock shows them at these instants: their day says nothing. Without
	 * a start the visits take place at any time.
	 */
	time: { startTime?: Date; endTime?: Date };
	recurrenceOption: RecurrenceOptions;
	/** As it was typed, while that is no number. */
	durationValue: number | string;
	durationUnit: DurationPeriod;
	assignedTeam: { id: string; name: string }[];
	arrivalWindow?: { durationInMinutes?: number };
	/** Each keeps its own choice while the repetition changes. */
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

export const JobField = createTypedController<JobCreateFormState>();
export const useWatchJob = createTypedUseWatch<JobCreateFormState>();
export const useWriteJob = createTypedUseWrite<JobCreateFormState>();
