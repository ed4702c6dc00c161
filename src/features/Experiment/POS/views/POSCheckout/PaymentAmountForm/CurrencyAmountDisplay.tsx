import { useIntl } from "react-intl";
import { Platform, type TextStyle, View, type ViewStyle } from "react-native";
import {
	type AmountRules,
	buildThemedStyles,
	formatAmount,
	InputText,
	useTessalineContext,
	useTypedAmount,
} from "@/tessaline";
import { useAmountSize } from "../useAmountSize";
import { messages } from "./messages";

interface Props {
	value?: number;
	/** Called with every change while typing. */
	onChange: (amount: number | undefined) => void;
	autoFocus?: boolean;
	disabled?: boolean;
}

function toAmount(storedText: string): number | undefined {
	const amount = Number(storedText);
	return storedText && amount >= 0 ? amount : undefined;
}

/** The sale's amount in large figures; after a tap, a new one is typed. It reads commas as other fields do. */
export function CurrencyAmountDisplay({ value = 0, onChange, autoFocus, disabled = false }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { floatSeparators, currencySymbol = "" } = useTessalineContext();
	const rules: AmountRules = {
		separators: floatSeparators,
		// Larger numbers aren't exact to the cent.
		maxLength: 13,
		maxDecimalPlaces: 2,
	};
	const amountField = useTypedAmount({
		rules,
		symbol: currencySymbol,
		replacesAmount: true,
		format: (storedText) => formatAmount(Number(storedText).toFixed(2), rules),
	});
	const textSize = useAmountSize(amountField.transform.input(value));
	return (
		<View testID="currency-amount-display" style={disabled && styles.disabled}>
			<InputText
				accessibilityLabel={formatMessage(messages.amountLabel)}
				accessibilityHint={formatMessage(messages.amountHint)}
				ref={amountField.ref}
				value={String(value)}
				transform={amountField.transform}
				onChangeText={(storedText: string) => onChange(toAmount(storedText))}
				onFocus={amountField.onFocus}
				onBlur={amountField.onBlur}
				disabled={disabled}
				autoFocus={autoFocus}
				selectTextOnFocus
				showMiniLabel={false}
				clearable="never"
				keyboard="decimal-pad"
				autoCorrect={false}
				// The amount already fills its line. Scaled up, its first digits would be cut off.
				allowFontScaling={false}
				styleOverride={{
					container: styles.frame,
					inputText: { ...styles.text, ...textSize, ...(disabled && styles.disabledText) },
				}}
			/>
		</View>
	);
}

/** The line below the figures shows what is edited. */
const withoutFocusRing = Platform.OS === "web" ? ({ boxShadow: "none" } as ViewStyle) : {};

const useStyles = buildThemedStyles((tokens) => ({
	disabled: { opacity: 0.6 },
	frame: {
		minHeight: 84,
		paddingHorizontal: 0,
		borderWidth: 0,
		borderBottomWidth: tokens["border-base"],
		borderRadius: 0,
		borderStyle: "dashed",
		backgroundColor: tokens["color-surface"],
		...withoutFocusRing,
	},
	text: {
		padding: 0,
		textAlign: "center",
		fontFamily: tokens["typography--fontFamily-display"],
		color: tokens["color-heading"],
	} satisfies TextStyle,
	disabledText: { color: tokens["color-disabled"] },
}));
