import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { lineItemUpsertMessages as messages } from "../components/LineItemUpsert";
import { LineItemUpsertEnum } from "../utils/vocabulary";

/** Sets the title of a line item's form. */
export function useLineItemHeader(lineItemUpsertType: LineItemUpsertEnum): void {
	const { formatMessage } = useIntl();
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	useModalTitle(
		formatMessage(isEdit ? messages.lineItemEditModalTitle : messages.lineItemAddModalTitle),
	);
}
