import { addDays, startOfDay } from "date-fns";
import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
} from "@/components/CustomField";
import { getDefaultEndTime } from "@/components/InputDateTime";
import type { ClientRecord } from "@/hooks/useClientQuery";
import type { PickedProperty } from "@/modules/SelectClientAndProperty";
import type { ParamsOf } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { toPresentableDate } from "@/utils/format";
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
		lineItems?: { nodes: readonly JobLineItem[] } | null;
	} | null;
	jobForms?: readonly { id: string; name: string }[];
	customFields?: readonly CustomFieldBlueprint[];
	routeParams?: RouteParams;
	user: { id?: string; name: string };
	shouldScheduleNextDay: boolean;
	/** The account's. */
	timeZone: string;
	now?: Date;
}

export const quoteLineItemToJobLineItem = (
	item: Pick<QuoteLine, "id" | "name"> & Partial<QuoteLine>,
): JobLineItem => ({
	id: randomUUID(),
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

/** What the client chose, or was advised to choose. */
function linesOfQuote({ lineItems, choiceSets }: JobCreateQuote): JobLineItem[] {
	const chosen = lineItems.nodes.filter(({ optional, recommended }) => !optional || recommended);
	const options = choiceSets.nodes.flatMap(({ selectedOption }) =>
		selectedOption?.__typename === "QuoteLineItem" ? [selectedOption] : [],
	);
	// The service may list a chosen option among the lines too; the client pays for it once.
	const listed = new Set(chosen.map(({ id }) => id));
	return [...chosen, ...options.filter(({ id }) => !listed.has(id))].map(
		quoteLineItemToJobLineItem,
	);
}

/** Days are those of the account's clock, whatever day the phone has. */
function scheduleOf({
	routeParams,
	shouldScheduleNextDay,
	timeZone,
	now = new Date(),
}: Sources): Pick<JobCreateFormState, "startDates" | "time"> {
	const dayOf = (instant: Date) => startOfDay(toPresentableDate(timeZone)(instant));
	if (routeParams?.date) {
		const startTime = new Date(routeParams.date);
		const time = routeParams.anytime ? {} : { startTime, endTime: getDefaultEndTime(startTime) };
		return { startDates: [dayOf(startTime)], time };
	}
	if (shouldScheduleNextDay) return { startDates: [addDays(dayOf(now), 1)], time: {} };
	const startTime = getNextHalfHour(now);
	return { startDates: [], time: { startTime, endTime: getDefaultEndTime(startTime) } };
}

/** The new job as far as it is known from where the person comes. */
export function getInitialJob(sources: Sources): JobCreateFormState {
	const { clientData, property, quoteData, requestData, jobForms, customFields } = sources;
	const { routeParams, user } = sources;
	const quoted = quoteData ? linesOfQuote(quoteData) : [];
	const requested = requestData?.lineItems?.nodes ?? [];
	return {
		...DEFAULT_FORM_STATE,
		startAt: sources.now ?? new Date(),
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
		jobTitle: quoteData?.title || requestData?.title || undefined,
		salespersonId: quoteData?.salesperson?.id,
		customFields: buildInitialCustomFieldArrayFromDefaults(customFields),
		lineItems: quoted.length ? quoted : requested.map((item) => ({ ...item, id: randomUUID() })),
		assignedTeam: routeParams?.teamMember ?? (user.id ? [{ id: user.id, name: user.name }] : []),
		jobForms: [...(jobForms ?? [])],
		...scheduleOf(sources),
	};
}
