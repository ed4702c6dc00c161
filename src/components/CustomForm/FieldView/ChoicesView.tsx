import { Fragment } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { readChoices } from "@/providers/FormSubmissionQueue/initialAnswers";
import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";
import { Divider, ScreenReaderGroup, Text } from "@/tessaline";
import { CheckboxView } from "./CheckboxView";
import { messages } from "./messages";

type ChoicesViewProps = Pick<FormItemFields, "answer" | "label" | "options">;

/** All choices, and which of them were ticked. */
export function CheckboxGroupView({ answer, label, options }: ChoicesViewProps) {
	const selectedValues = readChoices(answer);
	return (
		<View>
			<Text level="textSupporting" variation="subdued">
				{label}
			</Text>
			{options?.nodes.map((option, index) => (
				<Fragment key={option.value}>
					{index > 0 ? <Divider /> : null}
					<CheckboxView label={option.label} checked={selectedValues.includes(option.value)} />
				</Fragment>
			))}
		</View>
	);
}

/** Only the selected options. */
export function MultiSelectView({ answer, label, options }: ChoicesViewProps) {
	const { formatMessage } = useIntl();
	const selectedValues = readChoices(answer);
	const selectedOptions =
		options?.nodes.filter(({ value }) => selectedValues.includes(value)) ?? [];
	const names = selectedOptions.map((option) => option.label).join(", ");
	return (
		<ScreenReaderGroup>
			<View
				accessible
				accessibilityLabel={label ?? undefined}
				accessibilityValue={{ text: names || formatMessage(messages.emptyA11yValue) }}
			>
				<Text level="textSupporting" variation="subdued">
					{label}
				</Text>
				{selectedValues.length === 0 ? <Text>{formatMessage(messages.emptyValueText)}</Text> : null}
				{selectedOptions.map((option) => (
					<Text key={option.value}>{option.label}</Text>
				))}
			</View>
		</ScreenReaderGroup>
	);
}
