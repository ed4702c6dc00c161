import { useEffect } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { successAnimation } from "@/components/ActionStatus";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { navigateBack } from "@/navigation/routes";
import { Animation } from "@/platform/animation";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { ErrorStatus } from "../../../../components/ErrorStatus";
import { moneyManagementEmitter } from "../../../../moneyManagementEmitter";
import { messages as wizardMessages } from "../../messages";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import { EXPRESS_OPTION, useMoveMoneyWizard } from "../../wizard";
import { TransferDetails } from "../TransferDetails";
import { messages } from "./messages";

/** The result of the transfer, or of linking a bank account for it. */
export function Results({ expressFeePercentage }: { expressFeePercentage: number }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { formData, formError, setFormError, goToStep } = useMoveMoneyWizard();
	useMoveMoneyWizardNavigationOptions();
	// The money home, which the user sees next, refetches its transactions.
	useEffect(() => () => moneyManagementEmitter.emit("refreshMoneyHome", undefined), []);
	const failure = formError.current;
	const startOver = (step: number) => {
		setFormError();
		goToStep(step);
	};
	if (failure?.isSentBefore)
		return (
			<BottomBarLayout
				barElement={
					<View style={styles.choices}>
						<Button label={formatMessage(messages.buttonLabel)} onPress={navigateBack} />
						<Button
							type="secondary"
							label={formatMessage(messages.sendAnother)}
							onPress={() => startOver(failure.step)}
						/>
					</View>
				}
			>
				<Announced style={styles.outcome}>
					<Animation source={successAnimation} size={80} testID="MoneyManagementSuccessAnimation" />
					<Heading level="subtitle" align="center">
						{failure.title}
					</Heading>
					<Text variation="subdued" align="center">
						{failure.message}
					</Text>
				</Announced>
			</BottomBarLayout>
		);
	if (failure)
		return (
			<ScrollView style={styles.background} contentContainerStyle={styles.failure}>
				<ErrorStatus
					title={failure.title}
					message={failure.message}
					actionLabel={formatMessage(wizardMessages.errorButton)}
					onActionPress={() => startOver(failure.step)}
				/>
			</ScrollView>
		);
	const isExpress = formData.current.achSubmission === EXPRESS_OPTION;
	return (
		<BottomBarLayout
			barElement={<Button label={formatMessage(messages.buttonLabel)} onPress={navigateBack} />}
		>
			<ScrollView>
				<Announced style={styles.outcome}>
					<Animation source={successAnimation} size={80} testID="MoneyManagementSuccessAnimation" />
					<Heading level="subtitle" align="center">
						{formatMessage(wizardMessages.transferInitiated)}
					</Heading>
					<Text variation="subdued" align="center">
						{formatMessage(
							isExpress
								? wizardMessages.expectedArrivalDateExpressACH
								: wizardMessages.expectedArrivalDateStandaryACH,
						)}
					</Text>
				</Announced>
				<TransferDetails expressFeePercentage={expressFeePercentage} withDescription />
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	background: { backgroundColor: tokens["color-surface"] },
	choices: { gap: tokens["space-small"] },
	failure: { flexGrow: 1, justifyContent: "center" },
	outcome: { alignItems: "center", gap: tokens["space-small"], padding: tokens["space-base"] },
}));
