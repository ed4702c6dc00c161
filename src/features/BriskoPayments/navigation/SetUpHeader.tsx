import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useIntl } from "react-intl";
import { BackButton } from "@/components/BackButton";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { pressBack } from "@/navigation/routes";
import { IconButton, useTessalineTheme } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { useSetUpContext } from "../context";
import { goBackFunction, guardedRoutes, handleAndroidBackBasedOnRoute } from "./leaving";
import { messages } from "./messages";
import { originOf } from "./origin";
import { useShowFlowExitWarning } from "./useShowFlowExitWarning";

const waysBack = ["GO_BACK", "POP", "POP_TO_TOP"];

/** The ways out of a set-up screen. Each asks first if clients can pay but no bank is connected. */
function useLeaving() {
	const navigation = useNavigation();
	const { name, params } = useRoute();
	const { bankAccountConnected } = useSetUpContext();
	const { showFlowExitWarning } = useShowFlowExitWarning();
	const isKnown = bankAccountConnected !== undefined;
	const isAsked = guardedRoutes.includes(name) && isKnown && !bankAccountConnected;
	const isReleased = useRef(false);

	// This also blocks an iPhone's back swipe, which can't be stopped once it has begun.
	usePreventRemove(isAsked, ({ data }) => {
		const leave = () => navigation.dispatch(data.action);
		if (isReleased.current || !waysBack.includes(data.action.type)) leave();
		else showFlowExitWarning(leave);
	});

	const latest = useLatest({ origin: originOf(params), isAsked });
	const close = useCallback(
		() =>
			handleAndroidBackBasedOnRoute(name, navigation, latest.current.origin, (leave) => {
				const leaveUnasked = () => {
					isReleased.current = true;
					leave();
				};
				if (latest.current.isAsked) showFlowExitWarning(leaveUnasked);
				else leaveUnasked();
			}),
		[name, navigation, showFlowExitWarning],
	);
	const goBack = useCallback(
		() => goBackFunction(name, navigation, latest.current.origin),
		[name, navigation],
	);
	return { close, goBack };
}

interface Props {
	title?: string;
	/** A screen with only a back arrow, without the cross that closes the set-up. */
	isSideStep?: boolean;
}

/** Sets the header of a screen of the set-up, and what Android's back button does there. */
export function SetUpHeader({ title, isSideStep = false }: Props) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const { close, goBack } = useLeaving();
	const { key } = useRoute();
	const isFirst = useNavigation().getState()?.routes[0]?.key === key;
	useHardwareBackButton(close);
	return (
		<NavigationHeader
			title={title}
			showBriskoAiIcon={false}
			withoutBackButton
			leading={
				isSideStep || !isFirst ? (
					<BackButton color={tokens["color-heading"]} onBack={isSideStep ? close : goBack} />
				) : undefined
			}
			action={
				isSideStep ? undefined : (
					<IconButton
						name="cross"
						color="heading"
						accessibilityLabel={formatMessage(messages.close)}
						onPress={() => pressBack(close)}
					/>
				)
			}
		/>
	);
}
