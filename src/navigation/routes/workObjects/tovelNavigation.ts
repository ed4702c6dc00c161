import { startProfilingFlow } from "@/utils/profiling";
import * as names from "../names";
import { open } from "../open";
import { TaskCreateOrigin } from "../origins";
import type { RouteName } from "../screenGroups";
import * as kinds from "./kinds";
import {
	ClientViewTabScreenName,
	InvoiceViewTabScreenName,
	JobViewTabScreenName,
	QuoteViewTabScreenName,
	RequestViewTabScreenName,
} from "./tabScreens";

type WorkObjectKind = (typeof kinds)[Exclude<keyof typeof kinds, "TabView">];

/** Several types of work object share these; each uses the parameters that its screen reads. */
// biome-ignore lint/suspicious/noExplicitAny: see above
type WorkObjectParams = Record<string, any>;

type TovelNavigation = (
	id: string,
	kind: WorkObjectKind,
	tab?: kinds.TabView,
	params?: WorkObjectParams,
) => void;

/** Opens a work object by its id and type, or the form for a new one. */
const tovelNavigation: TovelNavigation = (id, kind, tab = kinds.TabView.Info, params) => {
	const on = <Tab extends string>(info: Tab) => (tab === kinds.TabView.Info ? info : "NotesTab");
	const targets: Record<WorkObjectKind, [RouteName, WorkObjectParams?]> = {
		Client: [
			names.CLIENT_VIEW_ROUTE,
			{
				clientId: id,
				screen: on(ClientViewTabScreenName.ClientTab),
				displayPropertyId: params?.displayPropertyId,
			},
		],
		Property: [
			names.CLIENT_VIEW_ROUTE,
			{
				clientId: params?.clientId,
				screen: ClientViewTabScreenName.ClientTab,
				displayPropertyId: id,
			},
		],
		Request: [
			names.REQUEST_VIEW_ROUTE,
			{ requestId: id, screen: on(RequestViewTabScreenName.RequestTab) },
		],
		RequestCreate: [
			names.REQUEST_CREATE_ROUTE,
			{
				anytime: params?.anytime,
				clientId: params?.clientId,
				date: params?.date,
				users: params?.users,
			},
		],
		Assessment: [names.ASSESSMENT_VIEW_LOADER_ROUTE, { assessmentId: id }],
		Quote: [names.QUOTE_VIEW_ROUTE, { quoteId: id, screen: on(QuoteViewTabScreenName.QuoteTab) }],
		QuoteCreate: [names.QUOTE_CREATE_ROUTE],
		Job: [names.JOB_VIEW_ROUTE, { jobId: id, screen: on(JobViewTabScreenName.JobTab) }],
		JobCreate: [names.JOB_CREATE_ROUTE, params],
		Visit: [names.VISIT_VIEW_ROUTE, { visitId: id, ...params }],
		VisitSelect: [names.VISIT_SELECT_ROUTE, { jobId: id, ...params }],
		Invoice: [
			names.INVOICE_VIEW_ROUTE,
			{ invoiceId: id, screen: on(InvoiceViewTabScreenName.InvoiceTab) },
		],
		InvoiceCreate: [names.INVOICE_CREATE_ROUTE, params],
		Task: [names.TASK_VIEW_ROUTE, { id }],
		TaskCreate: [names.TASK_CREATE_ROUTE, { origin: TaskCreateOrigin.TASK_QUICK_CREATE }],
		Schedule: [names.SCHEDULE_TAB_ROUTE],
	};
	if (kind === kinds.TYPE_INVOICE) startProfilingFlow("LOAD_INVOICE_VIEW_TAB_CONTENT");
	const target = targets[kind];
	if (target) open(...target);
};

export const useTovelNavigation = (): TovelNavigation => tovelNavigation;
