import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";
import { type RefObject, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { navigationRef, openPressedTab } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

interface ConfirmBeforeBackOptions {
	/** The user can't leave, and isn't asked. */
	alwaysPreventBack: boolean;
	shouldShowAlert: boolean;
	onAcceptEvent?: () => void;
	showLostProgressMessage?: boolean;
}

/**
 * Asks before the user leaves a screen with unsaved work, in whatever way. While it can't be left, such as during a save,
 * a requested screen, e.g. that of a pressed notification, opens afterwards. Calling the returned ref's function allows
 * leaving without the question, until `shouldShowAlert` changes.
 */
export function useConfirmBeforeBack({
	alwaysPreventBack,
	shouldShowAlert,
	onAcceptEvent,
	showLostProgressMessage = true,
}: ConfirmBeforeBackOptions): RefObject<() => void> {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const isAsking = useRef(false);
	const canLeave = useRef(false);

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when `shouldShowAlert` changes
	useEffect(() => {
		canLeave.current = false;
	}, [shouldShowAlert]);

	const delayedNavigation = useRef<NavigationAction>(undefined);
	useEffect(() => {
		if (!alwaysPreventBack) return;
		return () => {
			const action = delayedNavigation.current;
			delayedNavigation.current = undefined;
			// After the form has closed and shown what it saved.
			if (action) setTimeout(() => navigationRef.current?.dispatch(action));
		};
	}, [alwaysPreventBack]);

	// The navigator must know beforehand: iOS can't stop a swipe back that has begun.
	usePreventRemove(alwaysPreventBack || shouldShowAlert, ({ data }) => {
		const leaveScreen = () => navigation.dispatch(data.action);
		if (canLeave.current) return leaveScreen();
		if (alwaysPreventBack) {
			if (data.action.type === "NAVIGATE") delayedNavigation.current = data.action;
			return openPressedTab(data.action);
		}
		if (isAsking.current) return;
		isAsking.current = true;
		alerts.alert(
			formatMessage(messages.exitTitle),
			showLostProgressMessage ? formatMessage(messages.exitMessage) : undefined,
			[
				{
					text: formatMessage(messages.exitPromptCancelButtonText),
					style: "cancel",
					onPress: () => {
						isAsking.current = false;
					},
				},
				{
					text: formatMessage(messages.exitPromptAcceptButtonText),
					style: "default",
					onPress: () => {
						isAsking.current = false;
						onAcceptEvent?.();
						leaveScreen();
					},
				},
			],
		);
	});

	return useRef(() => {
		canLeave.current = true;
	});
}
