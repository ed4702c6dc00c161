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

interface Kind {
	right: RuleName;
	label: MessageDescriptor;
	open: (id: string) => void;
}

const kinds: Record<WorkObject["__typename"], Kind | undefined> = {
	Invoice: {
		right: "viewInvoices",
		label: commonMessages.invoice,
		open: (invoiceId: string) =>
			navigateOnCurrentTab({ name: INVOICE_VIEW_ROUTE, params: { invoiceId } }),
	},
	Quote: {
		right: "viewQuotes",
		label: commonMessages.quote,
		open: (quoteId: string) =>
			navigateOnCurrentTab({ name: QUOTE_VIEW_ROUTE, params: { quoteId } }),
	},
	Job: {
		right: "viewJobs",
		label: commonMessages.job,
		open: (jobId: string) => navigateOnCurrentTab({ name: JOB_VIEW_ROUTE, params: { jobId } }),
	},
	Request: {
		right: "viewRequests",
		label: commonMessages.request,
		open: (requestId: string) =>
			navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } }),
	},
};

/** A link to the record that the message is about, if the user may see it. */
export function WorkObjectLink({ workObject: { __typename, id } }: { workObject: WorkObject }) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const kind = kinds[__typename];
	if (!kind || !can(kind.right)) return null;
	const workObject = formatMessage(kind.label, { count: 1 });
	return (
		<Button
			type="secondary"
			label={formatMessage(messages.GoToWorkObjectButtonLabel, { workObject })}
			accessibilityLabel={formatMessage(messages.GoToWorkObjectButtonAccessLabel, { workObject })}
			onPress={() => kind.open(id)}
		/>
	);
}
