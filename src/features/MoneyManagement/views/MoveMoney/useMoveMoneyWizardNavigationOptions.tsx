import { useNavigation } from "@react-navigation/native";
import { useCallback, useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildWizardModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

/** The header of a step. "Back" calls `onBack`, or leaves the wizard without it; "Close" leaves. */
export function useMoveMoneyWizardNavigationOptions(onBack?: () => void): void {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const latestOnBackRef = useLatest(onBack);
	const title = formatMessage(messages.topNavHeaderTitle);
	const closeLabel = formatMessage(messages.topNavHeaderRightAccessibilityLabel);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () => (
				<IconButton
					name="cross"
					color="heading"
					accessibilityLabel={closeLabel}
					onPress={navigateBack}
				/>
			),
		}),
		[title, closeLabel],
	);
	const callLatestOnBack = useCallback(() => latestOnBackRef.current?.(), []);
	const header = useBuildWizardModalHeaderOptions({
		overrides,
		onBack: onBack ? callLatestOnBack : undefined,
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
