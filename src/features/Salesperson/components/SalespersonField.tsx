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
	/** Adds a space, since the custom fields follow. */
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
	const storedSalesperson = useStoredSalesperson(
		initialSalespersonId ?? getDefaultValues(control).salespersonId,
	);
	const hasLeftTeam =
		storedSalesperson && !salespeople.some(({ id }) => id === storedSalesperson.id);

	const hasSalespeople = salespeople.length > 0;
	const isLoadingList = loading && !hasSalespeople;
	const hasFailed = Boolean(error) && !hasSalespeople;
	const getPlaceholder = () => {
		if (isLoadingList) return messages.loadingPlaceholderText;
		if (hasFailed) return messages.errorPlaceholderText;
		return messages.defaultPlaceholderText;
	};
	return (
		<View style={hasCustomFields && styles.aboveCustomFields}>
			<Select
				name="salespersonId"
				label={formatMessage(messages.salespersonLabel)}
				defaultValue={initialSalespersonId ?? undefined}
				placeholder={formatMessage(getPlaceholder())}
				disabled={isLoadingList || hasFailed}
				onChange={(selectedId) => onChange?.(salespeople.find(({ id }) => id === selectedId))}
			>
				{hasLeftTeam ? (
					<Option value={storedSalesperson.id}>{storedSalesperson.name.full}</Option>
				) : null}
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
	aboveCustomFields: { marginBottom: tokens["space-smaller"] },
}));
