import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	open,
	QUOTE_VIEW_ROUTE,
	REQUEST_VIEW_ROUTE,
	type RouteName,
	recordParams,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { BRISKO_OBJECT_PREFIX } from "../constants";
import { trackBriskoAssistant } from "../trackBriskoAssistant";

/** The screen for each record type, with its fixed parameters. */
const screensByRecordType: Record<string, { name: RouteName; params?: object }> = {
	Client: { name: CLIENT_VIEW_ROUTE, params: { screen: ClientViewTabScreenName.ClientTab } },
	Invoice: { name: INVOICE_VIEW_ROUTE },
	Quote: { name: QUOTE_VIEW_ROUTE },
	WorkOrder: { name: JOB_VIEW_ROUTE },
	WorkRequest: { name: REQUEST_VIEW_ROUTE },
	Visit: { name: VISIT_VIEW_ROUTE },
};

interface LinkActions {
	leaveChat: () => void;
	mayOpen: (name: RouteName) => boolean;
}

/** Opens a link of an answer: a record in the app, after closing the chat, or a page outside the app. */
export function openLink(target: string, { leaveChat, mayOpen }: LinkActions): void {
	trackBriskoAssistant({ name: "chatbot_external_link_pressed", source: target, type: "inline" });
	if (!target.startsWith(`${BRISKO_OBJECT_PREFIX}:`)) {
		void openExternalUrl({ url: target });
		return;
	}
	const [, type = "", id = ""] = target.split(":");
	const screen = Object.hasOwn(screensByRecordType, type) ? screensByRecordType[type] : undefined;
	const idParam = screen && recordParams[screen.name];
	if (!idParam || !id || !mayOpen(screen.name)) return;
	leaveChat();
	open(screen.name, { ...screen.params, [idParam]: id } as never);
}
