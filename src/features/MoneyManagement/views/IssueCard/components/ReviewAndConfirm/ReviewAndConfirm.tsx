import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { StepButtons } from "../../StepButtons";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { type CardData, useIssueCardWizard } from "../../wizard";
import { EnteredDetails } from "./EnteredDetails";
import { messages } from "./messages";
import { type CardSubmission, useSubmitCard } from "./useSubmitCard";

/** The review, and the button that issues the card: exactly once, even if the response gets lost. */
export function ReviewAndConfirm(submission: CardSubmission) {
	const { formatMessage } = useIntl();
	const { formData, previousStep } = useIssueCardWizard();
	// The earlier steps have made sure that all fields are set.
	const cardData = formData.current as CardData;
	const { submitCard, isSubmitting } = useSubmitCard(cardData, submission);
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));
	return (
		<BottomBarLayout
			barElement={
				<>
					{isSubmitting ? <UnconfirmedRequestNotice /> : null}
					<StepButtons
						label={formatMessage(messages.saveButtonLabel)}
						onPress={() => void submitCard()}
						loading={isSubmitting}
						backLabel={formatMessage(messages.backButtonLabel)}
						onBack={previousStep}
					/>
				</>
			}
		>
			<ScrollView>
				<EnteredDetails data={cardData} billingAddress={submission.billingAddress} />
			</ScrollView>
		</BottomBarLayout>
	);
}
