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

const titles = [
	"initialStepTitle",
	"movementTypeStepTitle",
	"formStepTitle",
	"reviewStepTitle",
] as const;

/** Shows each step's title above it. */
export function MoveMoneyWizardStepWrapper({ children }: PropsWithChildren) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const title = titles[useMoveMoneyWizard().currentStep - 1];
	return (
		<View style={styles.step}>
			<Content childSpacing="smaller">
				<Text variation="subdued">{formatMessage(messages.wizardTitle)}</Text>
				{title ? <Heading level="subtitle">{formatMessage(messages[title])}</Heading> : null}
			</Content>
			{children}
		</View>
	);
}

/** The header of a step. "Back" calls `onBack`, or leaves the wizard without it; "Close" leaves. */
export function useMoveMoneyWizardNavigationOptions(onBack?: () => void): void {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const latest = useLatest(onBack);
	const title = formatMessage(messages.topNavHeaderTitle);
	const close = formatMessage(messages.topNavHeaderRightAccessibilityLabel);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () => (
				<IconButton
					name="cross"
					color="heading"
					accessibilityLabel={close}
					onPress={navigateBack}
				/>
			),
		}),
		[title, close],
	);
	const hasOwnBack = Boolean(onBack);
	const header = useBuildWizardModalHeaderOptions({
		overrides,
		onBack: useMemo(() => (hasOwnBack ? () => latest.current?.() : undefined), [hasOwnBack]),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}

const useStyles = buildThemedStyles((tokens) => ({
	step: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
