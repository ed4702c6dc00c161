import { useEffect } from "react";
import { useIntl } from "react-intl";
import { BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { Button, Heading, Text } from "@/tessaline";
import { SetUpStep } from "../../components/SetUpStep";
import { chargesEnabled } from "../../components/SetUpStep/pictures";
import { markScreenAsVisited, useSetUpContext } from "../../context";
import { useStepAction } from "../../hooks/useStepAction";
import { useBriskoPaymentsSetUpNavigationController } from "../../navigation";
import { messages } from "./messages";

/** Clients can pay from now on; only the bank is missing. */
export function ChargesEnabled() {
	const { formatMessage } = useIntl();
	const { uuid } = useUserContext().user;
	const setUpStatus = useSetUpContext();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(setUpStatus);
	const { run: openNextStep, isRunning, hasFailed } = useStepAction(() => navigateToNextStep());
	useEffect(() => markScreenAsVisited(BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, uuid), [uuid]);
	return (
		<SetUpStep
			title={formatMessage(messages.chargesEnabledTitle)}
			picture={chargesEnabled}
			pictureLabel={formatMessage(messages.imageLabel)}
			error={hasFailed ? formatMessage(messages.systemErrorMessage) : undefined}
			buttons={
				<Button
					label={formatMessage(messages.continueButtonLabel)}
					accessibilityLabel={formatMessage(messages.continueButtonA11yLabel)}
					loading={isRunning}
					onPress={openNextStep}
				/>
			}
		>
			<Heading level="subtitle">{formatMessage(messages.chargesEnabledSubHeading)}</Heading>
			<Text>{formatMessage(messages.chargesEnabledAdditionalInformation)}</Text>
		</SetUpStep>
	);
}
