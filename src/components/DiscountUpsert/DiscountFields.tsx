import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat, useCurrencySymbol } from "@/hooks/useAccountFormats";
import {
	buildThemedStyles,
	Card,
	Chip,
	Content,
	FormField,
	InputCurrency,
	Text,
} from "@/tessaline";
import { type DiscountFormValues, secondaryDisplayText } from "./discountState";
import { messages } from "./messages";

export function DiscountFields({ workObjectSubtotal }: { workObjectSubtotal: number }) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const [primaryAmount, discountType] = useWatch<
		DiscountFormValues,
		["primaryAmount", "discountType"]
	>({ name: ["primaryAmount", "discountType"] });
	const isPercent = discountType === CostModifierTypeEnum.PERCENT;
	const secondaryText = secondaryDisplayText(
		{ primaryAmount, discountType },
		workObjectSubtotal,
		formatCurrency,
	);
	return (
		<Card>
			<Content childSpacing="small">
				<DiscountOptionSelect />
				<InputCurrency
					// Remounted to change the unit. The number stays the same.
					key={discountType}
					name="primaryAmount"
					placeholder={formatMessage(messages.inputFieldPlaceholder)}
					maxDecimalPlaces={2}
					showCurrencySymbol={!isPercent}
					suffix={isPercent ? { label: "%" } : undefined}
					autoFocus
					testID="discountAmountInput"
					validations={{
						validate: (amount) => {
							if (Number(amount) < 0) return formatMessage(messages.negativeNumberError);
							// A discount can't exceed the total. Without line items, there is no total to compare with yet.
							const maxAmount = isPercent ? 100 : workObjectSubtotal || Number.POSITIVE_INFINITY;
							return Number(amount) <= maxAmount || formatMessage(messages.tooHighError);
						},
					}}
				/>
				{/* Always rendered, so that nothing moves during typing. */}
				<Text variation="subdued">{secondaryText ?? " "}</Text>
			</Content>
		</Card>
	);
}

function DiscountOptionSelect() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const currencySymbol = useCurrencySymbol();
	return (
		<FormField name="discountType">
			{(field) => (
				<View accessibilityRole="radiogroup" style={styles.chips}>
					<Chip
						label={formatMessage(messages.percentLabel)}
						accessibilityRole="radio"
						isActive={field.value === CostModifierTypeEnum.PERCENT}
						onPress={() => field.onChange(CostModifierTypeEnum.PERCENT)}
					/>
					<Chip
						label={`${formatMessage(messages.fixedLabel)} (${currencySymbol})`}
						accessibilityLabel={formatMessage(messages.fixedLabel)}
						accessibilityRole="radio"
						isActive={field.value === CostModifierTypeEnum.UNIT}
						onPress={() => field.onChange(CostModifierTypeEnum.UNIT)}
					/>
				</View>
			)}
		</FormField>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// Compensates for the chips' own margins.
	chips: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -tokens["space-smaller"] },
}));
