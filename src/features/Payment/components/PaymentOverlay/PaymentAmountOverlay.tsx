import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	InputCurrency,
	useTessalineTheme,
} from "@/tessaline";
import { askBeforeLeaving } from "./askBeforeLeaving";
import { type AmountValidity, inputAmountValidator } from "./inputAmountValidator";
import { amountMessages } from "./messages";

interface PaymentAmountOverlayProps {
	overlayRef: Ref<ContentOverlayHandle>;
	/** The most that may be paid, and what it starts from. */
	totalPaymentAmount?: number;
	onSubmitEditPaymentAmount: (amount: number) => void;
	onOpenRecordEvent: () => void;
}

/** Changes how much of an invoice is paid now. */
export function PaymentAmountOverlay({
	overlayRef,
	totalPaymentAmount: total = 0,
	onSubmitEditPaymentAmount,
	onOpenRecordEvent,
}: PaymentAmountOverlayProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { formatMessage } = useIntl();
	const sheet = useRef<ContentOverlayHandle>(null);
	const close = () => sheet.current?.close();
	useImperativeHandle(overlayRef, () => ({ open: () => sheet.current?.open(), close }));
	const [amount, setAmount] = useState<number | string>(total);
	const [validity, setValidity] = useState<AmountValidity>("validInput");

	const type = (typed: string) => {
		setAmount(typed);
		setValidity(inputAmountValidator(typed, total));
	};
	const submit = () => {
		const number = typeof amount === "number" ? amount : Number.parseFloat(amount);
		const verdict = inputAmountValidator(number, total);
		if (verdict !== "validInput") return setValidity(verdict);
		close();
		onSubmitEditPaymentAmount(number);
	};
	const leave = () =>
		amount === "" || Number(amount) === total
			? close()
			: askBeforeLeaving(formatMessage, amountMessages, close);

	const jumbo = {
		fontFamily: "inter-extrabold",
		fontSize: tokens["typography--fontSize-jumbo"],
		lineHeight: tokens["typography--lineHeight-jumbo"],
		color: tokens["color-heading"],
	};
	return (
		<ContentOverlay
			ref={sheet}
			title={formatMessage(amountMessages.editPaymentAmountTitle)}
			showDismiss
			adjustToContentHeight
			isDraggable={false}
			keyboardShouldPersistTaps
			onBeforeExit={leave}
			onOpen={onOpenRecordEvent}
			onClose={() => {
				setValidity("validInput");
				setAmount(total);
			}}
		>
			<View style={styles.content}>
				<InputCurrency
					autoFocus
					keyboard="decimal-pad"
					maxDecimalPlaces={2}
					accessibilityLabel={formatMessage(amountMessages.editAmountA11yLabel)}
					onChange={type}
					onSubmitEditing={submit}
					invalid={validity === "validInput" ? false : formatMessage(amountMessages[validity])}
					showMiniLabel={false}
					styleOverride={{ container: styles.field, inputText: jumbo, prefixLabel: jumbo }}
				/>
				<Button label={formatMessage(amountMessages.saveButtonLabel)} onPress={submit} />
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	field: { minHeight: 72, justifyContent: "center" },
}));
