import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	open,
	QUOTE_VIEW_ROUTE,
	REQUEST_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { BRISKO_OBJECT_PREFIX } from "../constants";
import { trackBriskoAssistant } from "../trackBriskoAssistant";

/** By the type of a record, what shows it. */
const screens: Record<string, (id: string) => void> = {
	Client: (clientId) =>
		open(CLIENT_VIEW_ROUTE, { clientId, screen: ClientViewTabScreenName.ClientTab }),
	Invoice: (invoiceId) => open(INVOICE_VIEW_ROUTE, { invoiceId }),
	Quote: (quoteId) => open(QUOTE_VIEW_ROUTE, { quoteId }),
	WorkOrder: (jobId) => open(JOB_VIEW_ROUTE, { jobId }),
	WorkRequest: (requestId) => open(REQUEST_VIEW_ROUTE, { requestId }),
	Visit: (visitId) => open(VISIT_VIEW_ROUTE, { visitId }),
};

/** Follows a link of an answer: to a record in the app, once the chat is out of its way, or out of the app. */
export function openLink(target: string, leaveChat: () => void): void {
	trackBriskoAssistant({ name: "chatbot_external_link_pressed", source: target, type: "inline" });
	if (!target.startsWith(`${BRISKO_OBJECT_PREFIX}:`)) return void openExternalUrl({ url: target });
	const [, type = "", id = ""] = target.split(":");
	const show = Object.hasOwn(screens, type) ? screens[type] : undefined;
	if (!show || !id) return;
	leaveChat();
	show(id);
}
