import { memo } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import {
	buildThemedStyles,
	Checkbox,
	InputCurrency,
	InputText,
	scaleLength,
	Typography,
} from "@/tessaline";
import type { AmountFormValues } from "../wizard";
import { messages } from "./messages";

interface Props {
	/** The row's position in the form's `productsAndServices`. */
	index: number;
	/** Just added: its name is typed next. */
	isNewest: boolean;
}

/** A service with its price and its tick. A custom one has a field for its name. */
export const LineItem = memo(function LineItem({ index, isNewest }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const rowPath = `productsAndServices.${index}` as const;
	const { setValue } = useFormContext<AmountFormValues>();
	const [name, isCustom, isSelected] = useWatch<
		AmountFormValues,
		[`${typeof rowPath}.name`, `${typeof rowPath}.customItem`, `${typeof rowPath}.selected`]
	>({ name: [`${rowPath}.name`, `${rowPath}.customItem`, `${rowPath}.selected`] });
	const customService = formatMessage(messages.customService);
	const displayName = name.trim() || customService;
	/** Only the first and the last character tick and untick it, so that the seller's own choice stays. */
	const selectIfNamed = (typedName: string) => {
		const hadName = Boolean(name.trim());
		const hasName = Boolean(typedName.trim());
		if (hasName !== hadName) setValue(`${rowPath}.selected`, hasName);
	};
	return (
		<View style={styles.row}>
			<View style={styles.name}>
				{isCustom ? (
					<InputText
						name={`${rowPath}.name`}
						autoFocus={isNewest}
						placeholder={customService}
						showMiniLabel={false}
						onChangeText={selectIfNamed}
					/>
				) : (
					<Pressable
						accessible={false}
						importantForAccessibility="no-hide-descendants"
						aria-hidden
						tabIndex={-1}
						onPress={() => setValue(`${rowPath}.selected`, !isSelected)}
					>
						<Typography
							color="text"
							fontWeight={isSelected ? "semiBold" : "regular"}
							selectable={false}
						>
							{name}
						</Typography>
					</Pressable>
				)}
			</View>
			<View style={styles.end}>
				<View testID={`line-item-${index}-cost`} style={styles.price}>
					<InputCurrency
						name={`${rowPath}.defaultUnitCost`}
						accessibilityLabel={formatMessage(messages.priceOf, { name: displayName })}
						placeholder=" "
						showMiniLabel={false}
						showCurrencySymbol={false}
						keyboard="decimal-pad"
						clearable="never"
						autoCorrect={false}
						maxDecimalPlaces={2}
						selectTextOnFocus
						styleOverride={{ inputText: styles.priceText }}
					/>
				</View>
				<View testID={`line-item-${index}-select`} style={styles.box}>
					<Checkbox
						name={`${rowPath}.selected`}
						accessibilityLabel={displayName}
						disabled={isCustom && !name.trim()}
					/>
				</View>
			</View>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		justifyContent: "flex-end",
		columnGap: tokens["space-small"],
	},
	/** If a long word doesn't fit beside the price, e.g. with large texts, the name moves above it. */
	name: { flexGrow: 1, flexShrink: 1, flexBasis: scaleLength(104) },
	end: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	price: { width: scaleLength(110), minHeight: 56 },
	priceText: { textAlign: "right" },
	box: { width: 40 },
}));
