import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View, type ViewInstance } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { Form, useFormScrollView } from "@/components/Form";
import { ClientCreateFields } from "@/features/Client/forScreens";
import { INVOICE_REVIEW_ROUTE, open } from "@/navigation/routes";
import {
	Announced,
	type BottomSheetHandle,
	Button,
	buildThemedStyles,
	Divider,
	type FormHandle,
	Icon,
	Text,
	Typography,
} from "@/tessaline";
import { decodedId } from "@/utils/encodedId";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { messages } from "./messages";
import { PaymentStatusIcon } from "./PaymentStatusIcon";
import {
	PaymentSuccessViewBottomSheet,
	type ReceiptRecipient,
} from "./PaymentSuccessViewBottomSheet";
import { PaymentSuccessViewHeading } from "./PaymentSuccessViewHeading";
import { usePaymentSuccessView } from "./usePaymentSuccessView";

interface Props {
	paymentAmount: number;
	clientId: string;
	invoiceId: string;
	/** The client was created with the sale and has no name yet. Others keep theirs. */
	isClientNew: boolean;
	isEarlierSale?: boolean;
	isFromBefore?: boolean;
	onDone: () => void;
}

/** The payment succeeded. What remains is the receipt. */
export function PaymentSuccessView({ isClientNew, ...props }: Props) {
	useEffect(() => trackPosEvent(PosEvent.ViewedPaymentSuccess), []);
	return isClientNew ? <NewClientSuccess {...props} /> : <ExistingClientSuccess {...props} />;
}

type SuccessProps = Omit<Props, "isClientNew">;

function ExistingClientSuccess({ clientId, invoiceId, onDone, ...heading }: SuccessProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<BottomBarLayout
			barElement={
				<View style={styles.buttons}>
					<Button
						label={formatMessage(messages.sendReceiptButton)}
						onPress={() =>
							open(INVOICE_REVIEW_ROUTE, {
								id: decodedId(invoiceId),
								clientId: decodedId(clientId),
							})
						}
					/>
					<Button
						type="secondary"
						label={formatMessage(messages.doneButtonLabel)}
						onPress={onDone}
					/>
				</View>
			}
		>
			<ScrollView contentContainerStyle={styles.known}>
				<PaymentStatusIcon isSuccess />
				<PaymentSuccessViewHeading {...heading} hasForm={false} isOnlyContent />
			</ScrollView>
		</BottomBarLayout>
	);
}

function NewClientSuccess({ clientId, invoiceId, onDone, ...heading }: SuccessProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { formBannerErrors, clientRef, isFormValid, handleSaveClient, handleSubmitError } =
		usePaymentSuccessView({ clientId });
	const formRef = useRef<FormHandle<object>>(null);
	const topOfFormRef = useRef<ViewInstance>(null);
	const scrollViewRef = useFormScrollView(formRef);
	const sheetRef = useRef<BottomSheetHandle>(null);
	const [recipient, setRecipient] = useState<ReceiptRecipient & { opening: number }>();
	useEffect(() => {
		if (recipient) sheetRef.current?.open();
	}, [recipient]);
	const [sentReceipt, setSentReceipt] = useState<{
		channel: "email" | "sms";
		recipients: readonly string[];
	}>();
	return (
		<>
			<Form
				formRef={formRef}
				bannerErrors={formBannerErrors}
				onSubmit={handleSaveClient}
				onSubmitSuccess={({ firstName = "", lastName = "", emails, phones }) =>
					setRecipient((last) => ({
						clientName: `${firstName} ${lastName}`.trim(),
						emails,
						phones,
						opening: (last?.opening ?? 0) + 1,
					}))
				}
				onSubmitError={handleSubmitError}
				renderStickySection={(submit, _, isSubmitting) => (
					<View style={styles.buttons}>
						<Button
							type={sentReceipt ? "secondary" : "primary"}
							label={formatMessage(messages.sendReceiptButton)}
							loading={isSubmitting}
							onPress={() => {
								if (isFormValid()) void submit();
							}}
						/>
						<Button
							type={sentReceipt ? "primary" : "secondary"}
							label={formatMessage(messages.doneButtonLabel)}
							disabled={isSubmitting}
							onPress={onDone}
						/>
					</View>
				)}
			>
				<PaymentSuccessViewHeading {...heading} hasForm={!sentReceipt} />
				{sentReceipt ? <ReceiptConfirmation {...sentReceipt} /> : null}
				<ClientCreateFields
					isReduced
					clientRef={clientRef}
					scrollViewRef={scrollViewRef}
					topOfFormRef={topOfFormRef}
				/>
			</Form>
			{recipient ? (
				<PaymentSuccessViewBottomSheet
					bottomSheetRef={sheetRef}
					invoiceId={invoiceId}
					clientId={clientId}
					{...recipient}
					onReceiptSent={(channel, recipients) => {
						sheetRef.current?.close();
						setSentReceipt({ channel, recipients });
						scrollViewRef.current?.scrollToPosition(0, 0, true);
					}}
				/>
			) : null}
		</>
	);
}

function ReceiptConfirmation({
	channel,
	recipients,
}: {
	channel: "email" | "sms";
	recipients: readonly string[];
}) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<Announced style={styles.receipt}>
			<Divider />
			<Icon name={channel === "email" ? "email" : "sms2"} color="greyBlue" />
			<Text align="center">
				{formatMessage(
					channel === "email" ? messages.receiptConfirmationText : messages.receiptTextedText,
				)}
			</Text>
			<Typography align="center" color="text" fontWeight="semiBold">
				{recipients.join(", ")}
			</Typography>
		</Announced>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { gap: tokens["space-small"] },
	known: { paddingTop: tokens["space-extravagant"], gap: tokens["space-large"] },
	receipt: {
		alignItems: "center",
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		paddingTop: 0,
		backgroundColor: tokens["color-surface"],
	},
}));
