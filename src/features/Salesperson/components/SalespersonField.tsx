import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, getDefaultValues, Option, Select } from "@/tessaline";
import {
	type SalespersonRecord,
	useSalespeople,
	useStoredSalesperson,
} from "../hooks/useSalespeople";
import { salespersonMessages as messages } from "../messages";

interface SalespersonFieldProps {
	initialSalespersonId?: string | null;
	/** Called with undefined if nobody is selected. */
	onChange?: (salesperson: SalespersonRecord | undefined) => void;
	/** Custom fields follow, a little apart. */
	hasCustomFields?: boolean;
}

/** Who sold the work, as the field `salespersonId` of the form around it. */
export function SalespersonField({
	initialSalespersonId,
	onChange,
	hasCustomFields = false,
}: SalespersonFieldProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { salespeople, loading, error } = useSalespeople();
	const { control } = useFormContext<{ salespersonId?: string | null }>();
	const stored = useStoredSalesperson(
		initialSalespersonId ?? getDefaultValues(control).salespersonId,
	);
	const hasLeft = stored && !salespeople.some(({ id }) => id === stored.id);
	const isKnown = salespeople.length > 0;
	const isWaiting = loading && !isKnown;
	const isMissing = error && !isKnown;
	const placeholder = isWaiting
		? messages.loadingPlaceholderText
		: isMissing
			? messages.errorPlaceholderText
			: messages.defaultPlaceholderText;
	return (
		<View style={hasCustomFields && styles.apart}>
			<Select
				name="salespersonId"
				label={formatMessage(messages.salespersonLabel)}
				defaultValue={initialSalespersonId ?? undefined}
				placeholder={formatMessage(placeholder)}
				disabled={isWaiting || Boolean(isMissing)}
				onChange={(chosen) => onChange?.(salespeople.find(({ id }) => id === chosen))}
			>
				{hasLeft ? <Option value={stored.id}>{stored.name.full}</Option> : null}
				{salespeople.map(({ id, name }) => (
					<Option key={id} value={id}>
						{name.full}
					</Option>
				))}
				<Option value="">{formatMessage(messages.nobody)}</Option>
			</Select>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	apart: { marginBottom: tokens["space-smaller"] },
}));
