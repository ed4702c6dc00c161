import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { lineItemUpsertMessages as messages } from "../components/LineItemUpsert";
import { LineItemUpsertEnum } from "../utils/vocabulary";

/** Titles the form of a line by what it opened for. */
export function useLineItemHeader(lineItemUpsertType: LineItemUpsertEnum): void {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	const title = formatMessage(
		isEdit ? messages.lineItemEditModalTitle : messages.lineItemAddModalTitle,
	);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
