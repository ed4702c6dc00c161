import { type MessageDescriptor, useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import {
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	navigateOnCurrentTab,
	QUOTE_VIEW_ROUTE,
	REQUEST_VIEW_ROUTE,
} from "@/navigation/routes";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { Button } from "@/tessaline";
import type { ChatMessage } from "./chatMessages";
import { messages } from "./messages";

type WorkObject = NonNullable<ChatMessage["linkableWorkObject"]>;

interface WorkObjectKind {
	right: RuleName;
	label: MessageDescriptor;
	open: (id: string) => void;
}

/** The service may link to kinds of records that this version of the app doesn't know. */
const workObjectKinds: Record<WorkObject["__typename"], WorkObjectKind | undefined> = {
	Invoice: {
		right: "viewInvoices",
		label: commonMessages.invoice,
		open: (invoiceId) => navigateOnCurrentTab({ name: INVOICE_VIEW_ROUTE, params: { invoiceId } }),
	},
	Quote: {
		right: "viewQuotes",
		label: commonMessages.quote,
		open: (quoteId) => navigateOnCurrentTab({ name: QUOTE_VIEW_ROUTE, params: { quoteId } }),
	},
	Job: {
		right: "viewJobs",
		label: commonMessages.job,
		open: (jobId) => navigateOnCurrentTab({ name: JOB_VIEW_ROUTE, params: { jobId } }),
	},
	Request: {
		right: "viewRequests",
		label: commonMessages.request,
		open: (requestId) => navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } }),
	},
};

/** A link to the record that the message is about, if the user may see it. */
export function WorkObjectLink({ workObject }: { workObject: WorkObject }) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const kind = workObjectKinds[workObject.__typename];
	if (!kind || !can(kind.right)) return null;
	const labelValues = { workObject: formatMessage(kind.label, { count: 1 }) };
	return (
		<Button
			type="secondary"
			label={formatMessage(messages.GoToWorkObjectButtonLabel, labelValues)}
			accessibilityLabel={formatMessage(messages.GoToWorkObjectButtonAccessLabel, labelValues)}
			onPress={() => kind.open(workObject.id)}
		/>
	);
}
