import type { PropsWithChildren } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Content, Heading, Text } from "@/tessaline";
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
	const { currentStep } = useMoveMoneyWizard();
	const titleKey = stepTitleKeys[currentStep - 1];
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

const useStyles = buildThemedStyles((tokens) => ({
	step: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
