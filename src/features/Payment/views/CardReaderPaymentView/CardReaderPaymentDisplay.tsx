import { useIntl } from "react-intl";
import { View } from "react-native";
import { ActionStatus } from "@/components/ActionStatus";
import { navigateBack } from "@/navigation/routes";
import type { ReaderInfo } from "@/platform/cardReader";
import { buildThemedStyles } from "@/tessaline";
import type { CardReaderStep } from "../../cardReader/paymentReaderState";
import type { EarlierPayment } from "../../charging";
import { useEarlierPaymentTexts } from "../../hooks";
import { ConnectedReaderInfo } from "./ConnectedReaderInfo";
import { messages } from "./messages";
import { ReaderChoice } from "./ReaderChoice";
import { ReaderProgress } from "./ReaderProgress";
import { describePhoneStep, describeReaderStep } from "./stepDescriptions";

interface CardReaderPaymentDisplayProps {
	/** The phone itself is the reader. */
	isTapToPay?: boolean;
	currentStep: CardReaderStep;
	/** The card has been read, and its bank is authorising the payment. */
	isAuthorizing?: boolean;
	isInErrorState: boolean;
	/** An earlier payment turned out to be made, and no card was read. */
	earlierPayment?: EarlierPayment;
	/** Nothing is left to pay, so there is nothing to try again. */
	isSettled?: boolean;
	errorText: string;
	/** The serial numbers of several readers to choose from. */
	nearbyReaders?: readonly string[];
	onChooseReader: (serialNumber: string) => void;
	connectedReaderInfo: ReaderInfo;
	updateProgress?: number;
	onRetry: () => void;
}

/** The progress of a payment at a reader, or what the user has to decide or to know instead. */
export function CardReaderPaymentDisplay({
	isTapToPay = false,
	currentStep,
	isAuthorizing = false,
	isInErrorState,
	earlierPayment,
	isSettled,
	errorText,
	nearbyReaders,
	onChooseReader,
	connectedReaderInfo,
	updateProgress,
	onRetry,
}: CardReaderPaymentDisplayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { describeEarlierPayment } = useEarlierPaymentTexts();
	if (earlierPayment) {
		const { heading, text } = describeEarlierPayment(earlierPayment);
		return <FinalNotice heading={heading} text={text} />;
	}
	if (isSettled) return <FinalNotice heading={errorText} />;
	if (nearbyReaders && !isInErrorState)
		return (
			<View style={styles.middle}>
				<ReaderChoice serialNumbers={nearbyReaders} onChooseReader={onChooseReader} />
			</View>
		);

	const describeStep = isTapToPay ? describePhoneStep : describeReaderStep;
	const description = describeStep({ currentStep, isAuthorizing, updateProgress }, formatMessage);
	return (
		<>
			<View style={styles.middle}>
				{isInErrorState ? (
					<View style={styles.status}>
						<ActionStatus
							status="error"
							heading={formatMessage(messages.nativeErrorMessageHeader)}
							subHeading={errorText}
							primaryActionButtonLabel={formatMessage(messages.tryAgain)}
							onPressPrimaryAction={onRetry}
						/>
					</View>
				) : (
					<ReaderProgress currentStep={currentStep} description={description} />
				)}
			</View>
			{isTapToPay ? null : <ConnectedReaderInfo {...connectedReaderInfo} />}
		</>
	);
}

/** Ends the payment without a charge. */
function FinalNotice({ heading, text }: { heading: string; text?: string }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.middle}>
			<View style={styles.status}>
				<ActionStatus
					status="notice"
					heading={heading}
					subHeading={text}
					primaryActionButtonLabel={formatMessage(messages.done)}
					onPressPrimaryAction={navigateBack}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	middle: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-larger"],
	},
	status: { width: "100%" },
}));
