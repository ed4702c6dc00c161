/*
 * Ends the wizard with a page for success or failure, chosen by whether the wizard holds an error.
 * Success leads out of the screen, while failure leads back into the steps with the entered data
 * still in the wizard. Both pages take their details from the wizard, so they must be rendered
 * inside it.
 */
import { useIntl } from "react-intl";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { navigateBack } from "@/navigation/routes";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { CentredPage } from "../../../../components/CentredPage";
import { BriskoMoneyCardSuccessSVG } from "../../../../components/drawings";
import { ErrorStatus } from "../../../../components/ErrorStatus";
import { SupportLine } from "../../../../components/SupportLine";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { useIssueCardWizard } from "../../wizard";
import { messages } from "./messages";

/** Whether the card was issued. */
export function Result() {
	useIssueCardNavigationOptions("");
	// The error is read from a ref, which causes no rendering by itself, so it has to be set
	// before this page is shown.
	return useIssueCardWizard().formError.current ? <IssueCardError /> : <IssueCardSuccess />;
}

function IssueCardSuccess() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { firstName } = useIssueCardWizard().formData.current;
	return (
		<BottomBarLayout
			barElement={<Button label={formatMessage(messages.successButton)} onPress={navigateBack} />}
		>
			<CentredPage>
				<BriskoMoneyCardSuccessSVG />
				<Announced style={styles.texts}>
					<Heading level="subtitle" align="center">
						{formatMessage(messages.successTitle, { cardHolderFirstName: firstName })}
					</Heading>
					<Text variation="subdued" align="center">
						{formatMessage(messages.successMessage)}
					</Text>
				</Announced>
			</CentredPage>
		</BottomBarLayout>
	);
}

function IssueCardError() {
	const { formatMessage } = useIntl();
	const { formError, setFormError, goToStep } = useIssueCardWizard();
	const failure = formError.current;
	// Clears the error before going back to the steps. Result looks only at whether an error is
	// stored, so one left behind would show the failure page again, even after a successful
	// attempt.
	const tryAgain = () => {
		setFormError();
		goToStep(1);
	};
	return (
		<BottomBarLayout
			barElement={<Button label={formatMessage(messages.errorButton)} onPress={tryAgain} />}
		>
			<CentredPage>
				<ErrorStatus title={failure?.title} message={failure?.message} />
				<SupportLine text={formatMessage(messages.errorMessage)} breaksBeforeAddress />
			</CentredPage>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ texts: { gap: tokens["space-small"] } }));
