import { useIntl } from "react-intl";
import { View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { navigateBack } from "@/navigation/routes";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { CentredPage } from "../../../../components/CentredPage";
import { BriskoMoneyCardSVG } from "../../../../components/drawings";
import { ErrorStatus } from "../../../../components/ErrorStatus";
import { useActivateNewCardWizard } from "../../wizard";
import { messages } from "./messages";

export function Result() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { formError, setFormError, goToStep } = useActivateNewCardWizard();
	const failure = formError.current;
	const tryAgain = () => {
		setFormError();
		goToStep(1);
	};
	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(failure ? messages.errorButton : messages.successButton)}
					onPress={failure ? tryAgain : navigateBack}
				/>
			}
		>
			<CentredPage>
				{failure ? (
					<ErrorStatus title={failure.title} message={failure.message} />
				) : (
					<>
						<View style={styles.card}>
							<BriskoMoneyCardSVG />
						</View>
						<Announced style={styles.texts}>
							<Heading level="subtitle" align="center">
								{formatMessage(messages.successTitle)}
							</Heading>
							<Text variation="subdued" align="center">
								{formatMessage(messages.successMessage)}
							</Text>
						</Announced>
					</>
				)}
			</CentredPage>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: { marginBottom: tokens["space-small"], borderRadius: 12, ...tokens["shadow-high"] },
	texts: { gap: tokens["space-small"] },
}));
