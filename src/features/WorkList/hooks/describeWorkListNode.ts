import type { IntlShape } from "react-intl";
import type { IconName } from "@/tessaline";
import { CLIENT_STATUS, SALE_STATUS } from "@/utils/getStatusLabel";
import { isRefunded } from "./isRefunded";
import { messages } from "./messages";
import type { WorkListNode } from "./workListNodes";

interface NodeDescription {
	title: string;
	/** Shown between the date and the other details. */
	amount?: number | null;
	/** What is left to pay of it. */
	balance?: number;
	details?: string | null;
	status?: string | null;
	icon?: IconName;
}

/** What a row of a work list shows. Undefined for a type that this app doesn't know. */
export function describeWorkListNode(
	node: WorkListNode,
	formatMessage: IntlShape["formatMessage"],
): NodeDescription | undefined {
	switch (node.__typename) {
		case "Client": {
			const count = node.properties.length;
			return {
				title: node.name,
				details:
					count === 1 ? node.properties[0]?.street : formatMessage(messages.properties, { count }),
				status: node.isLead ? CLIENT_STATUS.LEAD : undefined,
				icon: node.isCompany ? "company" : "person",
			};
		}
		case "Invoice": {
			const { total, invoiceBalance } = node.invoiceAmounts ?? {};
			const isSaleRefunded = isRefunded(invoiceBalance, node.invoicePayments?.nodes);
			return {
				title: node.invoiceClient.name,
				amount: total,
				balance: isSaleRefunded ? 0 : invoiceBalance,
				details:
					node.subject || formatMessage(messages.invoiceNumber, { number: node.invoiceNumber }),
				status: isSaleRefunded ? SALE_STATUS.REFUNDED : node.invoiceStatus,
			};
		}
		case "Job":
			return {
				title: node.jobClient.name,
				amount: node.total,
				details: node.title || formatMessage(messages.jobNumber, { number: node.jobNumber }),
				status: node.jobStatus,
			};
		case "Quote":
			return {
				title: node.quoteClient.name,
				amount: node.quoteAmounts?.total,
				details: node.title || formatMessage(messages.quoteNumber, { number: node.quoteNumber }),
				status: node.quoteStatus,
			};
		case "Request":
			return {
				title: node.requestClient.name,
				details: node.title,
				status: node.requestStatus,
			};
		case "Property":
			return { title: node.street ?? "", details: node.propertyClient.name };
	}
}
