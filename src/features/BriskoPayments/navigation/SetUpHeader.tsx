import { useNavigation, useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { BackButton } from "@/components/BackButton";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { pressBack } from "@/navigation/routes";
import { IconButton, useTessalineTheme } from "@/tessaline";
import { messages } from "./messages";
import { useLeaveScreen } from "./useLeaveScreen";

interface Props {
	title?: string;
	/** A screen with only a back arrow, without the cross that closes the set-up. */
	isSideStep?: boolean;
}

/** Sets the header of a screen of the set-up, and what Android's back button does there. */
export function SetUpHeader({ title, isSideStep = false }: Props) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const navigation = useNavigation();
	const { key } = useRoute();
	const { closeSetUp, goBack } = useLeaveScreen();
	useHardwareBackButton(closeSetUp);

	const isFirstScreen = navigation.getState()?.routes[0]?.key === key;
	const backArrow = (
		<BackButton color={tokens["color-heading"]} onBack={isSideStep ? closeSetUp : goBack} />
	);
	const closeButton = (
		<IconButton
			name="cross"
			color="heading"
			accessibilityLabel={formatMessage(messages.close)}
			onPress={() => pressBack(closeSetUp)}
		/>
	);
	return (
		<NavigationHeader
			title={title}
			showBriskoAiIcon={false}
			withoutBackButton
			leading={isSideStep || !isFirstScreen ? backArrow : undefined}
			action={isSideStep ? undefined : closeButton}
		/>
	);
}
