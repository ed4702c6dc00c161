/*
 * Shows the heading and a radio group with a card for each entry of `experiences`. The form field
 * owns the selection: its `value` decides which card is checked, and a press hands the card's type
 * to `onChange`.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, FormField } from "@/tessaline";
import { StepHeading } from "../../components/StepHeading";
import { ExperienceCard } from "./ExperienceCard";
import { experiences } from "./experiences";
import { messages } from "./messages";

/** The two ways to use the app; the form's `briskoExperience` is the selected one. */
export function POSChooseYourExperienceFormContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Used twice, as the visible heading and as the spoken name of the radio group.
	const title = formatMessage(messages.title);
	// Types are compared, not objects, so one card at most is selected as long as the types are
	// unique.
	return (
		<>
			<StepHeading heading={title} texts={[formatMessage(messages.titleDescription)]} />
			<FormField name="briskoExperience">
				{({ value, onChange }) => (
					<View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.cards}>
						{experiences.map((experience) => (
							<ExperienceCard
								key={experience.type}
								experience={experience}
								isSelected={value === experience.type}
								onPress={() => onChange(experience.type)}
							/>
						))}
					</View>
				)}
			</FormField>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	cards: {
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
