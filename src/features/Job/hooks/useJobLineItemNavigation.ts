import { useIntl } from "react-intl";
import {
	type EditableLineItem,
	LineItemUpsertEnum,
	newestLineItem,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	open,
} from "@/navigation/routes";
import { lineItemMessages as messages } from "./messages";
import type { Job } from "./useJobQuery";

/** Which visits or invoices a changed line item is for, if there are several. */
function getWarningMessage({
	billingType,
	invoiceSchedule,
}: Pick<Job, "billingType" | "invoiceSchedule">) {
	if (billingType === BillingStrategy.VISIT_BASED) return messages.updatesOpenVisits;
	return invoiceSchedule?.billingFrequency === BillingFrequencyEnum.PERIODIC
		? messages.isOnEveryInvoice
		: undefined;
}

/** Opens the screens that add and edit a job's line items. */
export function useJobLineItemNavigation(
	job: Pick<Job, "id" | "lineItems" | "billingType" | "invoiceSchedule">,
) {
	const { id: jobId, lineItems } = job;
	const { formatMessage } = useIntl();
	const warningMessage = getWarningMessage(job);
	const params = { jobId, bannerWarning: warningMessage && formatMessage(warningMessage) };
	const handleSelection = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Job,
		workObjectId: jobId,
	});
	const { editLineItem } = useScreensWithCurrentData({
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(JOB_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				...params,
				lineItem: newestLineItem(lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
	});
	return {
		addLineItem: () =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				handleSelection,
				multiSelect: { addButtonText: formatMessage(messages.addToJob) },
				postSelectRoute: JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: params,
			}),
		editLineItem,
	};
}
