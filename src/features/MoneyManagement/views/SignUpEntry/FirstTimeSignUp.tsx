import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Heading, Link, Text } from "@/tessaline";
import { MONEY_HELP } from "@/utils/links";
import { recordErrorLog } from "@/utils/logging";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { CentredPage } from "../../components/CentredPage";
import {
	BriskoMoneyCardSuccessSVG,
	CashCardSVG,
	ExpressTransferSVG,
	FreeInstantPayoutsSVG,
} from "../../components/drawings";
import { messages } from "./messages";

interface FirstTimeSignUpProps {
	onStartSignUp: () => Promise<void>;
	isLoading: boolean;
}

const benefits = [
	{
		Drawing: FreeInstantPayoutsSVG,
		title: messages.noMonthlyFeeTitle,
		info: messages.noMonthlyFeeInfo,
	},
	{
		Drawing: ExpressTransferSVG,
		title: messages.fasterFundsTitle,
		info: messages.fasterFundsTitleInfo,
	},
	{ Drawing: CashCardSVG, title: messages.cashCardTitle, info: messages.cashCardInfo },
];

export function FirstTimeSignUp({ onStartSignUp, isLoading }: FirstTimeSignUpProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const learnMore = () =>
		openExternalUrl({
			url: MONEY_HELP,
			onError: () => recordErrorLog("Issue opening learn more about brisko money link."),
		});
	return (
		<CentredPage>
			<BriskoMoneyCardSuccessSVG width={223.3} height={193.6} />
			<Heading level="subtitle" align="center">
				{formatMessage(messages.mainHeading)}
			</Heading>
			<View style={styles.texts}>
				{/* The text ends with a space, which would shift the centred line. */}
				<Text align="center">{formatMessage(messages.subHeading).trim()}</Text>
				<View testID="brisko-money-learn-more">
					<Link emphasis="strong" onPress={() => void learnMore()}>
						{formatMessage(messages.link)}
					</Link>
				</View>
			</View>
			<View style={styles.button}>
				<Button
					label={formatMessage(messages.signUpNowButtonLabel)}
					onPress={() => void onStartSignUp()}
					loading={isLoading}
				/>
			</View>
			{benefits.map(({ Drawing, title, info }) => (
				<View key={title.id} style={styles.row}>
					<Drawing />
					<View style={styles.benefitTexts}>
						<Text emphasis="strong">{formatMessage(title)}</Text>
						<Text variation="subdued">{formatMessage(info)}</Text>
					</View>
				</View>
			))}
		</CentredPage>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	texts: { alignItems: "center" },
	button: { minWidth: 174, marginBottom: tokens["space-small"] },
	row: { flexDirection: "row", gap: tokens["space-slim"], alignSelf: "stretch" },
	benefitTexts: { flex: 1 },
}));
