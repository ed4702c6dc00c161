import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { SectionHeading } from "@/components/ContentSection";
import { TitledDetail } from "@/components/TitledDetail";
import { usePrivateScreen } from "@/hooks/usePrivateScreen";
import { Masked } from "@/platform/screenSharing";
import { ActionItem, buildThemedStyles, Card, Content } from "@/tessaline";
import { useAppState } from "@/utils/appState";
import { AdditionalInfo } from "./components/AdditionalInfo";
import { CardManagement } from "./components/CardManagement";
import { Footer } from "./components/Footer";
import { getPartialNumber } from "./getPartialNumber";
import { messages } from "./messages";

interface ManageAccountProps {
	accountNumber?: string;
	routingNumber?: string;
	businessNameOnCard?: string;
}

/** The account's numbers, the name on its cards, and more information. */
export function ManageAccount({
	accountNumber,
	routingNumber,
	businessNameOnCard,
}: ManageAccountProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	usePrivateScreen();
	return (
		<ScrollView
			// Presses in its sheets are handled here too, and would otherwise only close the keyboard.
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={styles.page}
		>
			<SectionHeading title={formatMessage(messages.overviewTitle)} includeTopSpacing={false} />
			<AccountDetails accountNumber={accountNumber} routingNumber={routingNumber} />
			<CardManagement businessNameOnCard={businessNameOnCard} />
			<AdditionalInfo />
			<Footer />
		</ScrollView>
	);
}

function AccountDetails({
	accountNumber,
	routingNumber,
}: Pick<ManageAccountProps, "accountNumber" | "routingNumber">) {
	const { formatMessage } = useIntl();
	const [areNumbersVisible, setAreNumbersVisible] = useState(false);
	const hideNumbersOnLeaving = useCallback(() => {
		return () => setAreNumbersVisible(false);
	}, []);
	useFocusEffect(hideNumbersOnLeaving);
	useAppState((state) => {
		if (state === "background") setAreNumbersVisible(false);
	});
	const formatNumber = (number: string | undefined) =>
		areNumbersVisible ? number || undefined : getPartialNumber(number);
	return (
		<Card testID="accountDetailsSection">
			<ActionItem
				testID="accountDetailsActionItem"
				title={formatMessage(messages.accountDetailsTitle)}
				actionIcon={areNumbersVisible ? "eyeCrossed" : "eye"}
				actionIconColour="subtle"
				onPress={() => setAreNumbersVisible(!areNumbersVisible)}
			>
				<Masked>
					<Content spacing="none" childSpacing="small">
						<TitledDetail
							title={formatMessage(messages.routingNumberSection)}
							displayText={formatNumber(routingNumber)}
						/>
						<TitledDetail
							title={formatMessage(messages.accountNumberSection)}
							displayText={formatNumber(accountNumber)}
						/>
					</Content>
				</Masked>
			</ActionItem>
			<Content>
				<TitledDetail
					title={formatMessage(messages.bankInfoSection)}
					displayText={formatMessage(messages.bankInformation)}
				/>
			</Content>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flexGrow: 1, gap: tokens["space-small"] },
}));
