import { useNavigation } from "@react-navigation/native";
import { type PropsWithChildren, useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useBuildWizardModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack } from "@/navigation/routes";
import { buildThemedStyles, Content, Heading, IconButton, Text } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { useMoveMoneyWizard } from "./wizard";

const stepTitleKeys = [
	"initialStepTitle",
	"movementTypeStepTitle",
	"formStepTitle",
	"reviewStepTitle",
] as const;

/** Shows each step's title above it. */
export function MoveMoneyWizardStepWrapper({ children }: PropsWithChildren) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const titleKey = stepTitleKeys[useMoveMoneyWizard().currentStep - 1];
	return (
		<View style={styles.step}>
			<Content childSpacing="smaller">
				<Text variation="subdued">{formatMessage(messages.wizardTitle)}</Text>
				{titleKey ? <Heading level="subtitle">{formatMessage(messages[titleKey])}</Heading> : null}
			</Content>
			{children}
		</View>
	);
}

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
	const hasOwnBack = Boolean(onBack);
	const header = useBuildWizardModalHeaderOptions({
		overrides,
		onBack: useMemo(
			() => (hasOwnBack ? () => latestOnBackRef.current?.() : undefined),
			[hasOwnBack],
		),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}

const useStyles = buildThemedStyles((tokens) => ({
	step: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
