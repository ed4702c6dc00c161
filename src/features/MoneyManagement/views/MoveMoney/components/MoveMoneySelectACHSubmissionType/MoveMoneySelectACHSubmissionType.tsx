import { useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { RadioButtonGroup } from "@/components/CustomForm";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { Button, buildThemedStyles } from "@/tessaline";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import {
	type AchSubmission,
	EXPRESS_OPTION,
	STANDARD_OPTION,
	useMoveMoneyWizard,
} from "../../wizard";
import { messages } from "./messages";

/** The speed of the transfer, which also determines its fee. */
export function MoveMoneySelectACHSubmissionType({
	expressFeePercentage,
}: {
	expressFeePercentage: number;
}) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { formData, setFormData, nextStep, previousStep } = useMoveMoneyWizard();
	const [achSubmission, setAchSubmission] = useState<AchSubmission>(
		formData.current.achSubmission ?? STANDARD_OPTION,
	);
	useMoveMoneyWizardNavigationOptions(previousStep);
	useHardwareBackButton(previousStep);
	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(messages.primaryButtonLabel)}
					onPress={() => {
						setFormData({ achSubmission });
						nextStep();
					}}
				/>
			}
		>
			<ScrollView>
				<View style={styles.options}>
					<RadioButtonGroup
						enableDivider
						value={achSubmission}
						onChange={setAchSubmission}
						options={[
							{
								value: STANDARD_OPTION,
								label: formatMessage(messages.standardACHRadioTitle),
								assistiveText: formatMessage(messages.standardACHRadioMessage),
							},
							{
								value: EXPRESS_OPTION,
								label: formatMessage(messages.expressACHRadioTitle),
								inlineLabelText: formatMessage(messages.expressFee, { expressFeePercentage }),
								assistiveText: formatMessage(messages.expressACHRadioMessage),
							},
						]}
					/>
				</View>
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	options: { paddingHorizontal: tokens["space-base"] },
}));
