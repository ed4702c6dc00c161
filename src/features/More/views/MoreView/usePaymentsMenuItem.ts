import { useIntl } from "react-intl";
import { useShouldShowBriskoPayments } from "@/hooks/useShouldShowBriskoPayments";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	open,
} from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import type { InlineLabelColor } from "@/tessaline";
import type { MenuItem } from "../../components";
import { messages } from "./messages";

/** The entry for payments. It keeps its space until the phone knows whether the user may open them. */
export function usePaymentsMenuItem(actionRequiredLabelColour?: InlineLabelColor): MenuItem {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const { shouldShowBriskoPaymentsEntryPoint } = useShouldShowBriskoPayments();
	const isUnknown = shouldShowBriskoPaymentsEntryPoint === undefined;
	if (isUnknown && isOnline) return { loading: true, visible: true };

	const item: MenuItem = { label: formatMessage(messages.briskoPayments), icon: "payment" };
	if (isUnknown)
		return {
			...item,
			visible: true,
			disabled: true,
			inlineLabelText: formatMessage(messages.needsNetworkLabelText),
			inlineLabelColour: "greyBlue",
		};
	return {
		...item,
		visible: shouldShowBriskoPaymentsEntryPoint,
		onPress: () =>
			open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, { screen: BRISKO_PAYMENTS_HOME_ROUTE, params: {} }),
		inlineLabelText: actionRequiredLabelColour && formatMessage(messages.actionRequiredLabelText),
		inlineLabelColour: actionRequiredLabelColour,
	};
}
