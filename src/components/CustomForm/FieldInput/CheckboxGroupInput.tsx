import { Fragment } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { readChoices } from "@/providers/FormSubmissionQueue/initialAnswers";
import type { FormOption } from "@/providers/FormSubmissionQueue/questions";
import {
	buildThemedStyles,
	CheckboxMark,
	Divider,
	PressableRow,
	Text,
	useFormController,
} from "@/tessaline";
import { messages } from "./messages";
import { RequiredFieldComponent } from "./RequiredFieldComponent";

interface CheckboxGroupInputProps {
	name: string;
	/** In the service's format: a JSON list of the ticked options' values. */
	answer?: string | null;
	label?: string;
	options?: { nodes: readonly FormOption[] } | null;
	/** An empty answer blocks the save and shows an error. */
	showRequiresMessage?: boolean;
	assistiveText?: string;
	isRequired?: boolean;
}

const NO_VALUES: readonly string[] = [];

/** A question with several options, any number of which can be ticked. */
export function CheckboxGroupInput({
	name,
	answer,
	label,
	options,
	showRequiresMessage = false,
	assistiveText,
	isRequired = false,
}: CheckboxGroupInputProps) {
	const { formatMessage } = useIntl();
	const needsSelection = isRequired && showRequiresMessage;
	const { field } = useFormController({
		name,
		value: readChoices(answer),
		validations: {
			validate: (value?: readonly string[]) =>
				!needsSelection ||
				Boolean(value?.length) ||
				formatMessage(messages.requiredFieldPlaceholder),
		},
	});
	const selectedValues: readonly string[] = field.value ?? NO_VALUES;
	return (
		<RequiredFieldComponent isMissing={needsSelection && selectedValues.length === 0}>
			{label ? <Text variation="subdued">{label}</Text> : null}
			{options?.nodes.map((option) => (
				<Fragment key={option.value}>
					<CheckboxRow
						label={option.label}
						isTicked={selectedValues.includes(option.value)}
						onChange={(isTicked) => {
							const others = selectedValues.filter((value) => value !== option.value);
							field.onChange(isTicked ? [...others, option.value] : others);
						}}
					/>
					<Divider />
				</Fragment>
			))}
			{assistiveText ? (
				<Text level="textSupporting" variation="subdued">
					{assistiveText}
				</Text>
			) : null}
		</RequiredFieldComponent>
	);
}

interface CheckboxRowProps {
	label: string;
	isTicked: boolean;
	onChange: (isTicked: boolean) => void;
}

/** The kit's checkbox would be a separate field of the form. */
function CheckboxRow({ label, isTicked, onChange }: CheckboxRowProps) {
	const styles = useStyles();
	return (
		<PressableRow
			accessibilityRole="checkbox"
			accessibilityLabel={label}
			accessibilityState={{ checked: isTicked }}
			onPress={() => onChange(!isTicked)}
			style={styles.row}
		>
			<View style={styles.label}>
				<Text>{label}</Text>
			</View>
			<CheckboxMark checked={isTicked} />
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingVertical: tokens["space-small"],
	},
	label: { flex: 1 },
}));
