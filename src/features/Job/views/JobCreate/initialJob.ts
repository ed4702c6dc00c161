import { addDays, startOfDay } from "date-fns";
import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
} from "@/components/CustomField";
import {
	calculateNewTimes,
	DAY_WITHOUT_CLOCK_CHANGE,
	getDefaultEndTime,
} from "@/components/InputDateTime";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { type PickedProperty, toSelectedClient } from "@/modules/SelectClientAndProperty";
import type { ParamsOf } from "@/navigation/routes";
import { toPresentableDate } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { DEFAULT_FORM_STATE, type JobCreateFormState, type JobLineItem } from "./formState";
import { getNextHalfHour } from "./getNextHalfHour";
import type { JobCreateQuote } from "./useJobCreateQuote";

type RouteParams = NonNullable<ParamsOf<"JobCreate">>;
type QuoteLineItem = JobCreateQuote["lineItems"]["nodes"][number];

interface JobSources {
	clientData?: ClientRecord | null;
	property?: PickedProperty;
	quoteData?: JobCreateQuote;
	requestData?: {
		title?: string | null;
		allLineItems?: { nodes: readonly JobLineItem[] } | null;
	} | null;
	jobForms?: readonly { id: string; name: string }[];
	customFields?: readonly CustomFieldBlueprint[];
	/** The business's settings for clients' arrival windows. */
	arrivalWindow?: { defaultDuration?: number | null; showOnboarding: boolean };
	routeParams?: RouteParams;
	user: { id?: string; name: string };
	shouldScheduleNextDay: boolean;
	/** The account's time zone. */
	timeZone: string;
	now?: Date;
}

/** A stable id recognises the same line item after a refetch. */
const getCopyId = (id: string) => `copy of ${id}`;

export const quoteLineItemToJobLineItem = (
	item: Pick<QuoteLineItem, "id" | "name"> & Partial<QuoteLineItem>,
): JobLineItem => ({
	id: getCopyId(item.id),
	name: item.name,
	description: item.description,
	quantity: item.quantity,
	category: item.category,
	unitPrice: item.unitPrice,
	taxable: item.taxable,
	cost: item.cost,
	image: item.image,
	unitCost: item.unitCost,
	quoteLineItemId: item.id,
});

/** The line items that the client has chosen, or that are pre-selected. */
function copyQuoteLineItems({ lineItems, choiceSets }: JobCreateQuote): JobLineItem[] {
	const chosenItems = lineItems.nodes.filter(
		({ optional, recommended }) => !optional || recommended,
	);
	const selectedOptions = choiceSets.nodes.flatMap(({ selectedOption }) =>
		selectedOption?.__typename === "QuoteLineItem" ? [selectedOption] : [],
	);
	// The service may also list a selected option among the line items, but the client pays for it once.
	const chosenIds = new Set(chosenItems.map(({ id }) => id));
	const otherOptions = selectedOptions.filter(({ id }) => !chosenIds.has(id));
	return [...chosenItems, ...otherOptions].map(quoteLineItemToJobLineItem);
}

/** Uses the current day in the account's time zone, not the phone's. */
function getInitialSchedule({
	routeParams,
	shouldScheduleNextDay,
	timeZone,
	now = correctedNow(),
}: JobSources): Pick<JobCreateFormState, "startDates" | "time"> {
	const toAccountDay = (instant: Date) => startOfDay(toPresentableDate(timeZone)(instant));
	const getDefaultTimes = (startTime: Date) =>
		calculateNewTimes({
			dateReference: DAY_WITHOUT_CLOCK_CHANGE,
			startTime,
			endTime: getDefaultEndTime(startTime),
			timeZone,
		});
	if (routeParams?.date) {
		const startTime = new Date(routeParams.date);
		const time = routeParams.anytime ? {} : getDefaultTimes(startTime);
		return { startDates: [toAccountDay(startTime)], time };
	}
	const today = toAccountDay(now);
	if (shouldScheduleNextDay) return { startDates: [addDays(today, 1)], time: {} };
	const nextHalfHour = getNextHalfHour(now);
	// After 11:30 PM the next half hour is tomorrow, so no time is suggested.
	const isToday = +toAccountDay(nextHalfHour) === +today;
	return { startDates: [], time: isToday ? getDefaultTimes(nextHalfHour) : {} };
}

/** The data that the job copies from the current quote or request. */
export function getCopiedValues({
	quoteData,
	requestData,
}: Pick<JobSources, "quoteData" | "requestData">): Pick<
	JobCreateFormState,
	"jobTitle" | "salespersonId" | "lineItems"
> {
	const quoteLineItems = quoteData ? copyQuoteLineItems(quoteData) : [];
	const requestLineItems = (requestData?.allLineItems?.nodes ?? []).map((item) => ({
		...item,
		id: getCopyId(item.id),
	}));
	return {
		jobTitle: quoteData?.title || requestData?.title || undefined,
		salespersonId: quoteData?.salesperson?.id,
		lineItems: quoteLineItems.length ? quoteLineItems : requestLineItems,
	};
}

/** By default the user, since the schedule only shows work that has a team. */
function getInitialTeam({ routeParams, user }: JobSources): JobCreateFormState["assignedTeam"] {
	if (routeParams?.teamMember?.length) return routeParams.teamMember;
	return user.id ? [{ id: user.id, name: user.name }] : [];
}

/** The initial values of a new job, depending on the screen that opened it. */
export function getInitialJob(sources: JobSources): JobCreateFormState {
	const { clientData, property, jobForms, customFields, arrivalWindow, routeParams } = sources;
	// Without a window until the business has set up how they work.
	const durationInMinutes = arrivalWindow?.showOnboarding
		? undefined
		: (arrivalWindow?.defaultDuration ?? undefined);
	return {
		...DEFAULT_FORM_STATE,
		startAt: sources.now ?? correctedNow(),
		selectedClient: clientData ? toSelectedClient(clientData) : undefined,
		selectedProperty: property,
		quoteId: routeParams?.quoteId,
		requestId: routeParams?.requestId,
		...getCopiedValues(sources),
		customFields: buildInitialCustomFieldArrayFromDefaults(customFields),
		assignedTeam: getInitialTeam(sources),
		jobForms: [...(jobForms ?? [])],
		arrivalWindow: { durationInMinutes },
		...getInitialSchedule(sources),
	};
}
