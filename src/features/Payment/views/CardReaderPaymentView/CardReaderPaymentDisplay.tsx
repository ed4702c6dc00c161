import { type IntlShape, useIntl } from "react-intl";
import { View } from "react-native";
import { ActionStatus } from "@/components/ActionStatus";
import { Picture } from "@/components/Picture";
import { checkingMessages } from "@/components/UnconfirmedRequestNotice";
import { navigateBack } from "@/navigation/routes";
import type { ReaderInfo } from "@/platform/cardReader";
import { Announced, Button, buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { CardReaderStep as Step } from "../../cardReader/paymentReaderState";
import type { EarlierPayment } from "../../charging";
import { useEarlierPaymentTexts } from "../../hooks";
import { messages } from "./messages";
import { phonePicture, readerPicture } from "./readerPicture";

interface CardReaderPaymentDisplayProps {
	/** The phone itself is the reader. */
	isTapToPay?: boolean;
	currentStep: Step;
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

/** The steps in which the app may search for an earlier payment. */
const STEPS_WITH_SERVICE_CHECK: readonly Step[] = [
	Step.CREATING_PAYMENT_INTENT,
	Step.CAPTURING_PAYMENT_INTENT,
];

/** Tells the user what to do now, in a few words and a picture. */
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
	// The search may belong to something else, which must not hide the request to present the card.
	const isChecking = useIsChecking() && STEPS_WITH_SERVICE_CHECK.includes(currentStep);
	const { describeEarlierPayment: describeEarlier } = useEarlierPaymentTexts();
	const { heading, detail, ...picture } = isTapToPay
		? describePhone(currentStep, isAuthorizing, formatMessage)
		: describe(currentStep, isAuthorizing, updateProgress, formatMessage);
	if (earlierPayment || isSettled) {
		const { heading: title, text } = earlierPayment
			? describeEarlier(earlierPayment)
			: { heading: errorText, text: undefined };
		return (
			<View style={styles.middle}>
				<View style={styles.error}>
					<ActionStatus
						status="notice"
						heading={title}
						subHeading={text}
						primaryActionButtonLabel={formatMessage(messages.done)}
						onPressPrimaryAction={navigateBack}
					/>
				</View>
			</View>
		);
	}
	if (nearbyReaders && !isInErrorState)
		return (
			<View style={styles.middle}>
				<Announced style={styles.texts}>
					<Heading level="subtitle" align="center">
						{formatMessage(messages.chooseReader)}
					</Heading>
					<Text variation="subdued" align="center">
						{formatMessage(messages.chooseReaderDetail)}
					</Text>
				</Announced>
				<View style={styles.readers}>
					{nearbyReaders.map((serialNumber) => (
						<Button
							key={serialNumber}
							type="secondary"
							label={formatMessage(messages.connectedReader, {
								serial: formatMaskedSerialNumber(serialNumber),
							})}
							onPress={() => onChooseReader(serialNumber)}
						/>
					))}
				</View>
			</View>
		);
	return (
		<>
			<View style={styles.middle}>
				{isInErrorState ? (
					<View style={styles.error}>
						<ActionStatus
							status="error"
							heading={formatMessage(messages.nativeErrorMessageHeader)}
							subHeading={errorText}
							primaryActionButtonLabel={formatMessage(messages.tryAgain)}
							onPressPrimaryAction={onRetry}
						/>
					</View>
				) : (
					<>
						<Picture
							shapes={
								isTapToPay
									? phonePicture(picture.sign)
									: readerPicture(picture.lights, picture.sign, picture.hasCard)
							}
							grid={[160, 234]}
							width={160}
							height={234}
						/>
						<Announced style={styles.texts}>
							<Heading level="subtitle" align="center">
								{isChecking ? formatMessage(messages.processingMessage) : heading}
							</Heading>
							<Text variation="subdued" align="center">
								{isChecking ? formatMessage(checkingMessages.checking) : detail || " "}
							</Text>
						</Announced>
					</>
				)}
			</View>
			{isTapToPay ? null : <ConnectedReaderInfo connectedReaderInfo={connectedReaderInfo} />}
		</>
	);
}

function describe(
	step: Step,
	isAuthorizing: boolean,
	updateProgress: number | undefined,
	formatMessage: IntlShape["formatMessage"],
) {
	const view = (
		lights: number,
		heading: string,
		detail = "",
		{ sign = "waves" as "waves" | "tick", hasCard = false } = {},
	) => ({ lights, heading, detail, sign, hasCard });
	const found = formatMessage(messages.readerFoundMessage);
	if (isAuthorizing)
		return view(2, formatMessage(messages.processingMessage), formatMessage(messages.askingBank), {
			hasCard: true,
		});
	switch (step) {
		case Step.CONNECTING_READER:
			return view(
				2,
				found,
				updateProgress === undefined
					? formatMessage(messages.connectingReaderMessage)
					: formatMessage(messages.updatingReaderMessage, {
							progress: convertRawToPercentage(updateProgress),
						}),
			);
		case Step.COLLECTING_PAYMENT:
		case Step.CREATING_PAYMENT_INTENT:
			return view(3, found, formatMessage(messages.settingUpPaymentMessage));
		case Step.WAITING_FOR_PAYMENT_CAPTURE:
			return view(1, formatMessage(messages.swipeTapInsertMessage), "", { hasCard: true });
		case Step.CAPTURING_PAYMENT_INTENT:
			return view(3, formatMessage(messages.removeCardMessage), "", { sign: "tick" });
		case Step.COMPLETING_PAYMENT:
			return view(4, formatMessage(messages.processingMessage), "", { sign: "tick" });
		case Step.PAYMENT_COMPLETE:
			return view(4, formatMessage(messages.approvedMessage), "", { sign: "tick" });
		default:
			return view(
				1,
				formatMessage(messages.turnOnReaderMessage),
				formatMessage(messages.discoveringReadersMessage),
			);
	}
}

function describePhone(
	step: Step,
	isAuthorizing: boolean,
	formatMessage: IntlShape["formatMessage"],
) {
	const isPaid = step >= Step.CAPTURING_PAYMENT_INTENT;
	const isWaiting = step === Step.WAITING_FOR_PAYMENT_CAPTURE && !isAuthorizing;
	return {
		lights: 0,
		hasCard: false,
		sign: isPaid ? ("tick" as const) : ("waves" as const),
		heading: formatMessage(
			step === Step.PAYMENT_COMPLETE
				? messages.approvedMessage
				: isPaid || isAuthorizing
					? messages.processingMessage
					: isWaiting
						? messages.holdNearPhone
						: messages.preparingPhone,
		),
		detail: isWaiting
			? formatMessage(messages.holdNearPhoneDetail)
			: isAuthorizing
				? formatMessage(messages.askingBank)
				: "",
	};
}

export const convertRawToPercentage = (raw: number): number =>
	Math.round(Math.min(Math.max(raw, 0), 1) * 100);
export const formatMaskedSerialNumber = (serial: string): string =>
	serial && `...${serial.slice(-3)}`;
export const formatBatteryLevel = (level = 0): string =>
	level ? `${Math.round(level * 100)}%` : "";

function ConnectedReaderInfo({
	connectedReaderInfo: { serialNumber, batteryLevel = 0 },
}: {
	connectedReaderInfo: ReaderInfo;
}) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isLow = batteryLevel <= 0.5;
	return (
		<View style={styles.reader}>
			{serialNumber && batteryLevel > 0 ? (
				<>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(messages.connectedReader, {
							serial: formatMaskedSerialNumber(serialNumber),
						})}
					</Text>
					<Icon name="battery" size="small" color={isLow ? "critical" : "greyBlue"} />
					<Text level="textSupporting" variation={isLow ? "error" : "subdued"}>
						{formatBatteryLevel(batteryLevel)}
					</Text>
				</>
			) : null}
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
	error: { width: "100%" },
	readers: { width: "100%", gap: tokens["space-small"] },
	texts: { gap: tokens["space-small"], minHeight: 90 },
	reader: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-small"],
		minHeight: tokens["space-large"],
	},
}));
