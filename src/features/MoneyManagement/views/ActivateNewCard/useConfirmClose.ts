import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";
import { type RefObject, useContext, useRef } from "react";
import { useIntl } from "react-intl";
import type { FormWizardPosition } from "@/components/FormWizard";
import {
	MONEY_MANAGEMENT_ROUTE,
	MONEY_MANAGEMENT_STACK_ROUTE,
	MORE_TAB_ROUTE,
	open,
} from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { navigateToTargetBySession } from "../../hooks/usePermissionRedirect";
import { messages } from "./messages";

/**
 * Asks before an unfinished activation is closed. Then the money home or the user's start screen opens, not
 * what was below the link.
 */
export function useConfirmClose(positionRef: RefObject<FormWizardPosition>): void {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { accountOwner } = useUserContext().user;
	const canViewFlattenedNav = useContext(SessionContext).session?.canViewFlattenedNav === true;
	const isAlertOpenRef = useRef(false);

	const closeActivation = (action: NavigationAction) => {
		// Completes the prevented action first: while it is pending, any other navigation is prevented too.
		navigation.dispatch(action);
		if (accountOwner) {
			open(MORE_TAB_ROUTE, {
				screen: MONEY_MANAGEMENT_STACK_ROUTE,
				params: { screen: MONEY_MANAGEMENT_ROUTE, params: {} },
			});
		} else navigateToTargetBySession({ navigate: open, canViewFlattenedNav });
	};
	usePreventRemove(true, ({ data: { action } }) => {
		if (positionRef.current.isResults) return closeActivation(action);
		if (isAlertOpenRef.current) return;
		isAlertOpenRef.current = true;
		const onAlertClosed = () => {
			isAlertOpenRef.current = false;
		};
		alerts.alert(formatMessage(messages.alertTitle), formatMessage(messages.alertBody), [
			{ text: formatMessage(messages.alertCancel), style: "cancel", onPress: onAlertClosed },
			{
				text: formatMessage(messages.alertLeave),
				onPress: () => {
					onAlertClosed();
					closeActivation(action);
				},
			},
		]);
	});
}
