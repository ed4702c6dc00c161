import { memo, startTransition, useEffect, useState } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import {
	Button,
	buildThemedStyles,
	Checkbox,
	InputCurrency,
	InputText,
	scaleLength,
	Text,
	Typography,
} from "@/tessaline";
import type { AmountFormValues, ServiceRow } from "../wizard";
import { messages } from "./messages";

interface Props {
	items: readonly Pick<ServiceRow, "id">[];
	onAddService: () => void;
	/** Just added: its name is typed next. */
	newestId?: string;
}

/** The rows of the first frame; the others follow in steps. */
const FIRST_ROW_COUNT = 8;
const ROWS_PER_STEP = 12;

/** The services to tick, each with a price that can be changed for this sale. */
export function LineItemList({ items, onAddService, newestId }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [visibleRowCount, setVisibleRowCount] = useState(FIRST_ROW_COUNT);
	const showsAllRows = visibleRowCount >= items.length;
	useEffect(() => {
		if (!showsAllRows) startTransition(() => setVisibleRowCount(visibleRowCount + ROWS_PER_STEP));
	}, [showsAllRows, visibleRowCount]);
	return (
		<View testID="line-items" style={styles.list}>
			<View style={styles.header}>
				<Text variation="subdued">{formatMessage(messages.service)}</Text>
				<Text variation="subdued" align="end">
					{formatMessage(messages.price)}
				</Text>
			</View>
			{items.slice(0, visibleRowCount).map(({ id }, index) => (
				<LineItem key={id} index={index} isNewest={id === newestId} />
			))}
			<View style={styles.footer}>
				<Button
					type="tertiary"
					size="small"
					icon="add"
					fullWidth={false}
					label={formatMessage(messages.addService)}
					onPress={onAddService}
				/>
			</View>
		</View>
	);
}

const LineItem = memo(function LineItem({ index, isNewest }: { index: number; isNewest: boolean }) {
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
	return (
		<View style={styles.row}>
			<View style={styles.name}>
				{isCustom ? (
					<InputText
						name={`${rowPath}.name`}
						autoFocus={isNewest}
						placeholder={customService}
						showMiniLabel={false}
						onChangeText={(typed: string) => {
							// Only the first and the last character tick and untick it, so that the seller's own choice stays.
							const hasName = Boolean(typed.trim());
							if (hasName !== Boolean(name.trim())) setValue(`${rowPath}.selected`, hasName);
						}}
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
	list: { width: "100%", gap: tokens["space-smallest"] },
	header: { flexDirection: "row", justifyContent: "space-between", paddingRight: 55 },
	footer: { alignItems: "flex-start" },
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
