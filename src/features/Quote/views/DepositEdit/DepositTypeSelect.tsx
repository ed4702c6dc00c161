import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { buildThemedStyles, Chip, FormField } from "@/tessaline";
import type { DepositFormValues } from "./DepositEdit";
import { messages } from "./messages";

const { PERCENT, UNIT } = CostModifierTypeEnum;

/** Chooses between a percentage of the total and an amount. */
export function DepositTypeSelect() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { getValues, trigger } = useFormContext<DepositFormValues>();
	return (
		<FormField name="type">
			{(field) => {
				const selectType = (type: CostModifierTypeEnum) => {
					field.onChange(type);
					// The number stays, and is validated at once. The timeout waits for the new type's rules to render.
					if (getValues("rate")) setTimeout(() => void trigger("rate"));
				};
				return (
					<View accessibilityRole="radiogroup" style={styles.chips}>
						<Chip
							label={formatMessage(messages.percentLabel)}
							isActive={field.value === PERCENT}
							onPress={() => selectType(PERCENT)}
						/>
						<Chip
							label={formatMessage(messages.fixedLabel)}
							isActive={field.value === UNIT}
							onPress={() => selectType(UNIT)}
						/>
					</View>
				);
			}}
		</FormField>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// Offsets the chips' own margins.
	chips: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -tokens["space-smaller"] },
}));
