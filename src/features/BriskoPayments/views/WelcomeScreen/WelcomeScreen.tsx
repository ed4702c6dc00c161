import { useEffect } from "react";
import { useIntl } from "react-intl";
import { BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { Button, Heading, Link, Text } from "@/tessaline";
import { BRISKO_PAYMENTS_PAYOUT_WINDOW_LINK } from "@/utils/links";
import { recordError } from "@/utils/logging";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { SetUpStep } from "../../components/SetUpStep";
import { welcome } from "../../components/SetUpStep/pictures";
import { markScreenAsVisited, useSetUpContext } from "../../context";
import { useStepAction } from "../../hooks/useStepAction";
import { useBriskoPaymentsSetUpNavigationController } from "../../navigation";
import { messages } from "./messages";

export function onWelcomeScreenLearnMorePressed(setHasError: (hasError: boolean) => void) {
	setHasError(false);
	return openExternalUrl({
		url: BRISKO_PAYMENTS_PAYOUT_WINDOW_LINK,
		onError: (error) => {
			setHasError(true);
			recordError(error);
		},
	});
}

/** The end of the set-up: what happens with the money from now on. */
export function WelcomeScreen() {
	const { formatMessage } = useIntl();
	const { uuid } = useUserContext().user;
	const setUpStatus = useSetUpContext();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(setUpStatus);
	const {
		run: openNextStep,
		isRunning,
		hasFailed,
		setHasFailed,
	} = useStepAction(() => navigateToNextStep());
	useEffect(() => markScreenAsVisited(BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE, uuid), [uuid]);
	return (
		<SetUpStep
			title={formatMessage(messages.welcomeScreenTitle)}
			picture={welcome}
			pictureLabel={formatMessage(messages.imageLabel)}
			error={hasFailed ? formatMessage(messages.systemErrorMessage) : undefined}
			buttons={
				<Button
					label={formatMessage(messages.finishButtonLabel)}
					accessibilityLabel={formatMessage(messages.finishButtonA11yLabel)}
					loading={isRunning}
					onPress={openNextStep}
				/>
			}
		>
			<Heading level="subtitle">{formatMessage(messages.allSetMessage)}</Heading>
			<Text>
				{formatMessage(messages.additionalInformation)}
				<Link onPress={() => void onWelcomeScreenLearnMorePressed(setHasFailed)}>
					{formatMessage(messages.learnMoreMessage)}
				</Link>
			</Text>
		</SetUpStep>
	);
}
