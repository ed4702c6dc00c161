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
import type { PickedProperty } from "@/modules/SelectClientAndProperty";
import type { ParamsOf } from "@/navigation/routes";
import { toPresentableDate } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { DEFAULT_FORM_STATE, type JobCreateFormState, type JobLineItem } from "./formState";
import { getNextHalfHour } from "./submitData";
import type { JobCreateQuote } from "./useJobCreateQuote";

type RouteParams = NonNullable<ParamsOf<"JobCreate">>;
type QuoteLine = JobCreateQuote["lineItems"]["nodes"][number];

interface Sources {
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
const copyOf = ({ id }: { id: string }) => `copy of ${id}`;

export const quoteLineItemToJobLineItem = (
	item: Pick<QuoteLine, "id" | "name"> & Partial<QuoteLine>,
): JobLineItem => ({
	id: copyOf(item),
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
function linesOfQuote({ lineItems, choiceSets }: JobCreateQuote): JobLineItem[] {
	const chosen = lineItems.nodes.filter(({ optional, recommended }) => !optional || recommended);
	const options = choiceSets.nodes.flatMap(({ selectedOption }) =>
		selectedOption?.__typename === "QuoteLineItem" ? [selectedOption] : [],
	);
	// The service may also list a selected option among the line items, but the client pays for it once.
	const listed = new Set(chosen.map(({ id }) => id));
	return [...chosen, ...options.filter(({ id }) => !listed.has(id))].map(
		quoteLineItemToJobLineItem,
	);
}

/** Uses the current day in the account's time zone, not the phone's. */
function scheduleOf({
	routeParams,
	shouldScheduleNextDay,
	timeZone,
	now = correctedNow(),
}: Sources): Pick<JobCreateFormState, "startDates" | "time"> {
	const dayOf = (instant: Date) => startOfDay(toPresentableDate(timeZone)(instant));
	const hoursFrom = (startTime: Date) =>
		calculateNewTimes({
			dateReference: DAY_WITHOUT_CLOCK_CHANGE,
			startTime,
			endTime: getDefaultEndTime(startTime),
			timeZone,
		});
	if (routeParams?.date) {
		const startTime = new Date(routeParams.date);
		const time = routeParams.anytime ? {} : hoursFrom(startTime);
		return { startDates: [dayOf(startTime)], time };
	}
	if (shouldScheduleNextDay) return { startDates: [addDays(dayOf(now), 1)], time: {} };
	const next = getNextHalfHour(now);
	// After 11:30 PM the next half hour is tomorrow, so no time is suggested.
	return { startDates: [], time: +dayOf(next) === +dayOf(now) ? hoursFrom(next) : {} };
}

/** The data that the job copies from the current quote or request. */
export function getCopies({
	quoteData,
	requestData,
}: Pick<Sources, "quoteData" | "requestData">): Pick<
	JobCreateFormState,
	"jobTitle" | "salespersonId" | "lineItems"
> {
	const quoted = quoteData ? linesOfQuote(quoteData) : [];
	const requested = requestData?.allLineItems?.nodes ?? [];
	return {
		jobTitle: quoteData?.title || requestData?.title || undefined,
		salespersonId: quoteData?.salesperson?.id,
		lineItems: quoted.length ? quoted : requested.map((item) => ({ ...item, id: copyOf(item) })),
	};
}

/** The initial values of a new job, depending on the screen that opened it. */
export function getInitialJob(sources: Sources): JobCreateFormState {
	const { clientData, property, jobForms, customFields, arrivalWindow, routeParams, user } =
		sources;
	return {
		...DEFAULT_FORM_STATE,
		startAt: sources.now ?? correctedNow(),
		selectedClient: clientData
			? {
					id: clientData.id,
					name: clientData.name,
					secondaryName: clientData.secondaryName,
					isCompany: clientData.isCompany,
					isLead: clientData.isLead,
					clientProperties: clientData.clientProperties,
				}
			: undefined,
		selectedProperty: property,
		quoteId: routeParams?.quoteId,
		requestId: routeParams?.requestId,
		...getCopies(sources),
		customFields: buildInitialCustomFieldArrayFromDefaults(customFields),
		// The schedule only shows work that has a team.
		assignedTeam: routeParams?.teamMember?.length
			? routeParams.teamMember
			: user.id
				? [{ id: user.id, name: user.name }]
				: [],
		jobForms: [...(jobForms ?? [])],
		// Without a window until the business has set up how they work.
		arrivalWindow: {
			durationInMinutes: arrivalWindow?.showOnboarding
				? undefined
				: (arrivalWindow?.defaultDuration ?? undefined),
		},
		...scheduleOf(sources),
	};
}
