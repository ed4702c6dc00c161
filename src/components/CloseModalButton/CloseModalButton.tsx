import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { pressBack } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

interface CloseModalButtonProps {
	/** Called once when the user has gone back, by this button or in another way. */
	onClose?: () => void;
}

const BACK_ACTION_TYPES = ["GO_BACK", "POP", "POP_TO_TOP"];

/** Closes a modal screen without saving. */
export function CloseModalButton({ onClose }: CloseModalButtonProps) {
	const { formatMessage } = useIntl();
	useOnWentBack(onClose);
	return (
		<IconButton
			name="cross"
			color="heading"
			accessibilityLabel={formatMessage(messages.modalClose)}
			testID={messages.modalClose.id}
			onPress={() => pressBack()}
		/>
	);
}

/**
 * A form may prevent its removal and ask first, and the removal that follows isn't announced again. So the last
 * announced one is stored, and counts once the screen is gone. A screen that closes because its record was
 * saved doesn't count.
 */
function useOnWentBack(onWentBack: (() => void) | undefined): void {
	const navigation = useNavigation();
	const { key } = useRoute();
	const latestOnWentBack = useLatest(onWentBack);

	useEffect(() => {
		let isGoingBack = false;
		const unsubscribe = navigation.addListener("beforeRemove", ({ data }) => {
			isGoingBack = BACK_ACTION_TYPES.includes(data.action.type);
		});
		return () => {
			unsubscribe();
			const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
			if (isGoingBack && !isOpen) latestOnWentBack.current?.();
		};
	}, [navigation, key]);
}
