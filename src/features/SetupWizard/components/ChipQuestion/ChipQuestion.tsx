import { useIntl } from "react-intl";
import { View } from "react-native";
import { commonMessages } from "@/intl";
import { buildThemedStyles, Chip, ErrorMessageWrapper, FormField, Heading } from "@/tessaline";
import type { AnswerOption } from "../../utils/options";

interface Props {
	/** The form's field. */
	name: string;
	question: string;
	options: readonly AnswerOption[];
}

/** A question with a few short answers to choose from. */
export function ChipQuestion({ name, question, options }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<FormField name={name} validations={{ required: formatMessage(commonMessages.requiredLabel) }}>
			{({ value, onChange }, error) => (
				<View style={styles.question}>
					<Heading level="subHeading">{question}</Heading>
					<ErrorMessageWrapper message={error?.message}>
						<View accessibilityRole="radiogroup" accessibilityLabel={question} style={styles.chips}>
							{options.map((option) => (
								<Chip
									key={option.value}
									label={formatMessage(option.label)}
									isActive={value === option.value}
									onPress={() => onChange(option.value)}
								/>
							))}
						</View>
					</ErrorMessageWrapper>
				</View>
			)}
		</FormField>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	question: {
		gap: tokens["space-smaller"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-large"],
	},
	chips: {
		flexDirection: "row",
		flexWrap: "wrap",
		marginHorizontal: -tokens["space-smaller"],
		paddingBottom: tokens["space-small"],
	},
}));
