import { useIntl } from "react-intl";
import {
	type EditableLineItem,
	LineItemUpsertEnum,
	newestLineItem,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
import { to, useLiveScreens } from "@/hooks/useLiveScreens";
import {
	JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	open,
} from "@/navigation/routes";
import { lineItemMessages as messages } from "./messages";
import type { Job } from "./useJobQuery";

/** Opens the screens that add and edit a job's line items. */
export function useJobLineItemNavigation({ id: jobId, lineItems }: Pick<Job, "id" | "lineItems">) {
	const { formatMessage } = useIntl();
	const handleSelection = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Job,
		workObjectId: jobId,
	});
	const { editLineItem } = useLiveScreens({
		editLineItem: (lineItem: EditableLineItem) =>
			to(JOB_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				jobId,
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
				postSelectRouteParams: { jobId },
			}),
		editLineItem,
	};
}
