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
	/** The tab of the work object's screen. All of them have one for notes. */
	const tabScreen = <InfoTab extends string>(infoTab: InfoTab) =>
		tab === kinds.TabView.Info ? infoTab : "NotesTab";
	const openScreen = (name: RouteName, screenParams?: WorkObjectParams) => {
		open(name, screenParams);
	};
	switch (kind) {
		case kinds.TYPE_CLIENT:
			return openScreen(names.CLIENT_VIEW_ROUTE, {
				clientId: id,
				screen: tabScreen(ClientViewTabScreenName.ClientTab),
				displayPropertyId: params?.displayPropertyId,
			});
		case kinds.TYPE_PROPERTY:
			return openScreen(names.CLIENT_VIEW_ROUTE, {
				clientId: params?.clientId,
				screen: ClientViewTabScreenName.ClientTab,
				displayPropertyId: id,
			});
		case kinds.TYPE_REQUEST:
			return openScreen(names.REQUEST_VIEW_ROUTE, {
				requestId: id,
				screen: tabScreen(RequestViewTabScreenName.RequestTab),
			});
		case kinds.TYPE_REQUEST_CREATE:
			return openScreen(names.REQUEST_CREATE_ROUTE, {
				anytime: params?.anytime,
				clientId: params?.clientId,
				date: params?.date,
				users: params?.users,
			});
		case kinds.TYPE_ASSESSMENT:
			return openScreen(names.ASSESSMENT_VIEW_LOADER_ROUTE, { assessmentId: id });
		case kinds.TYPE_QUOTE:
			return openScreen(names.QUOTE_VIEW_ROUTE, {
				quoteId: id,
				screen: tabScreen(QuoteViewTabScreenName.QuoteTab),
			});
		case kinds.TYPE_QUOTE_CREATE:
			return openScreen(names.QUOTE_CREATE_ROUTE);
		case kinds.TYPE_JOB:
			return openScreen(names.JOB_VIEW_ROUTE, {
				jobId: id,
				screen: tabScreen(JobViewTabScreenName.JobTab),
			});
		case kinds.TYPE_JOB_CREATE:
			return openScreen(names.JOB_CREATE_ROUTE, params);
		case kinds.TYPE_VISIT:
			return openScreen(names.VISIT_VIEW_ROUTE, { visitId: id, ...params });
		case kinds.TYPE_VISIT_SELECT:
			return openScreen(names.VISIT_SELECT_ROUTE, { jobId: id, ...params });
		case kinds.TYPE_INVOICE:
			startProfilingFlow("LOAD_INVOICE_VIEW_TAB_CONTENT");
			return openScreen(names.INVOICE_VIEW_ROUTE, {
				invoiceId: id,
				screen: tabScreen(InvoiceViewTabScreenName.InvoiceTab),
			});
		case kinds.TYPE_INVOICE_CREATE:
			return openScreen(names.INVOICE_CREATE_ROUTE, params);
		case kinds.TYPE_TASK:
			return openScreen(names.TASK_VIEW_ROUTE, { id });
		case kinds.TYPE_TASK_CREATE:
			return openScreen(names.TASK_CREATE_ROUTE, { origin: TaskCreateOrigin.TASK_QUICK_CREATE });
		case kinds.TYPE_SCHEDULE:
			return openScreen(names.SCHEDULE_TAB_ROUTE);
	}
};

export const useTovelNavigation = (): TovelNavigation => tovelNavigation;
