import { useIntl } from "react-intl";
import {
	type EditableLineItem,
	type HeldLineItem,
	LineItemUpsertEnum,
	useJobLineItemCreate,
} from "@/features/LineItem";
import {
	JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	navigateBack,
	open,
} from "@/navigation/routes";
import { lineItemMessages as messages } from "./messages";

/** The screens where a job's lines are added and changed. */
export function useJobLineItemNavigation(jobId: string) {
	const { formatMessage } = useIntl();
	const { createLineItems } = useJobLineItemCreate(jobId);

	/** Several products are added as they are; a single one goes through the line's form first. */
	const handleSelection = (selected: HeldLineItem | readonly HeldLineItem[]) =>
		Array.isArray(selected) && selected.length > 1
			? createLineItems(selected).then(() => navigateBack())
			: undefined;
	return {
		addLineItem: () =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				handleSelection,
				multiSelect: { addButtonText: formatMessage(messages.addToJob) },
				postSelectRoute: JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: { jobId },
			}),
		editLineItem: (lineItem: EditableLineItem) =>
			open(JOB_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				jobId,
				lineItem,
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
	};
}
