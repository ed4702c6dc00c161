import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { pressBack } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { usePOSCheckoutWizard } from "./wizard";

/** A step's header: only a back button. */
export function usePOSNavigationOptions(onBack: () => void) {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const closeLabel = formatMessage(messages.close);
	const latestOnBackRef = useLatest(onBack);
	const { currentStep } = usePOSCheckoutWizard();
	// A swipe would leave the whole sale, not just the second step.
	const gestureEnabled = currentStep === 1;
	const overrides = useMemo(
		() => ({
			title: "",
			gestureEnabled,
			headerLeft: () => (
				<IconButton
					name="arrowLeft"
					color="heading"
					accessibilityLabel={closeLabel}
					testID="back-button"
					onPress={() => pressBack(latestOnBackRef.current)}
				/>
			),
		}),
		[closeLabel, gestureEnabled],
	);
	const options = useBuildHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);
	return options;
}
