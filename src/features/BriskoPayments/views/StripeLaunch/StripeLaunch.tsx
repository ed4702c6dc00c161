import { useRef } from "react";
import { useIntl } from "react-intl";
import { Button, type ContentOverlayHandle, Link, Text } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { SetUpStep } from "../../components/SetUpStep";
import { launch } from "../../components/SetUpStep/pictures";
import { useSetUpContext } from "../../context";
import { useStepAction } from "../../hooks/useStepAction";
import { useTwoFactorGate } from "../../hooks/useTwoFactorGate";
import { useBriskoPaymentsSetUpNavigationController } from "../../navigation";
import { eventClickedBriskoPaymentsContinueToStripe } from "../../setUpEvents";
import { DataProcessingPolicyOverlay } from "./DataProcessingPolicyOverlay";
import { messages } from "./messages";
import { useBriskoPaymentsDataSharingConsentUpsertMutation } from "./useBriskoPaymentsDataSharingConsentUpsertMutation";

/** Says who receives the business's details, and opens the card processor's page. */
export function StripeLaunch() {
	const { formatMessage } = useIntl();
	const policyOverlayRef = useRef<ContentOverlayHandle>(null);
	const setUpStatus = useSetUpContext();
	const passTwoFactorGate = useTwoFactorGate();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(setUpStatus);
	const { briskoPaymentsDataSharingConsentUpsert } =
		useBriskoPaymentsDataSharingConsentUpsertMutation();

	const openStripePage = useStepAction(async () => {
		if (!setUpStatus.dataConsentAccepted)
			await briskoPaymentsDataSharingConsentUpsert({ consented: true });
		await navigateToNextStep({ dataConsentAccepted: true });
	});
	const submission = useStepAction(() => {
		openStripePage.setHasFailed(false);
		recordEvent(eventClickedBriskoPaymentsContinueToStripe);
		return passTwoFactorGate(openStripePage.run);
	});

	return (
		<>
			<SetUpStep
				title={formatMessage(messages.stripeLaunchTitle)}
				picture={launch}
				error={
					submission.hasFailed || openStripePage.hasFailed
						? formatMessage(messages.systemErrorMessage)
						: undefined
				}
				buttons={
					<Button
						label={formatMessage(messages.openStripeButtonLabel)}
						accessibilityLabel={formatMessage(messages.openStripeButtonA11yLabel)}
						loading={submission.isRunning || openStripePage.isRunning}
						onPress={submission.run}
					/>
				}
			>
				<Text>{formatMessage(messages.submitInformationDetails)}</Text>
				<Text>
					{formatMessage(messages.consentText)}
					<Link onPress={() => policyOverlayRef.current?.open()}>
						{formatMessage(messages.dataProcessingPolicyOverlayLink)}
					</Link>
				</Text>
			</SetUpStep>
			<DataProcessingPolicyOverlay overlayRef={policyOverlayRef} />
		</>
	);
}
