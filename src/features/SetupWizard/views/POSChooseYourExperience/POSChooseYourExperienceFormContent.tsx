import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { buildThemedStyles, FormField, Heading, PressableRow, Text } from "@/tessaline";
import { StepHeading } from "../../components/StepHeading";
import { messages } from "./messages";
import { paymentPicture, planningPicture } from "./pictures";

export const CARD_TYPE = { tapToPay: "tapToPay", quoteAndSchedule: "quoteAndSchedule" } as const;
export type CARD_TYPE = (typeof CARD_TYPE)[keyof typeof CARD_TYPE];

interface Experience {
	type: CARD_TYPE;
	title: MessageDescriptor;
	items: MessageDescriptor[];
	picture: readonly Shape[];
	/** The taller picture stands on the panel's lower edge. */
	pictureSide: number;
}

const experiences: Experience[] = [
	{
		type: CARD_TYPE.tapToPay,
		title: messages.tapToPayCardTitle,
		items: [
			messages.tapToPayCardListItem1,
			messages.tapToPayCardListItem2,
			messages.tapToPayCardListItem3,
			messages.tapToPayCardListItem4,
		],
		picture: paymentPicture,
		pictureSide: 130,
	},
	{
		type: CARD_TYPE.quoteAndSchedule,
		title: messages.quoteAndScheduleCardTitle,
		items: [
			messages.quoteAndScheduleCardListItem1,
			messages.quoteAndScheduleCardListItem2,
			messages.quoteAndScheduleCardListItem3,
		],
		picture: planningPicture,
		pictureSide: 120,
	},
];

/** The two ways to use the app; the form's `briskoExperience` is the chosen one. */
export function POSChooseYourExperienceFormContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const title = formatMessage(messages.title);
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
								isChosen={value === experience.type}
								onPress={() => onChange(experience.type)}
							/>
						))}
					</View>
				)}
			</FormField>
		</>
	);
}

interface ExperienceCardProps {
	experience: Experience;
	isChosen: boolean;
	onPress: () => void;
}

function ExperienceCard({
	experience: { title, items, picture, pictureSide },
	isChosen,
	onPress,
}: ExperienceCardProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const texts = items.map((item) => formatMessage(item));
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityState={{ checked: isChosen }}
			accessibilityLabel={`${formatMessage(title)}. ${texts.join(", ")}`}
			onPress={onPress}
			style={[styles.card, isChosen && styles.chosen]}
		>
			<View style={[styles.panel, isChosen && styles.chosenPanel]}>
				<Picture shapes={picture} grid={[130, 130]} width={pictureSide} height={pictureSide} />
			</View>
			<View style={styles.texts}>
				<Heading level="subHeading" selectable={false}>
					{formatMessage(title)}
				</Heading>
				{texts.map((text) => (
					<View key={text} style={styles.item}>
						<Text variation="textSecondary" selectable={false}>
							•
						</Text>
						<View style={styles.itemText}>
							<Text variation="textSecondary" selectable={false}>
								{text}
							</Text>
						</View>
					</View>
				))}
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	cards: {
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
	card: {
		flexDirection: "row",
		overflow: "hidden",
		// Always thick, so that choosing one doesn't move its texts.
		borderWidth: tokens["border-thick"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-large"],
	},
	chosen: { borderColor: tokens["color-success"] },
	panel: {
		width: 128,
		alignItems: "center",
		justifyContent: "flex-end",
		backgroundColor: tokens["color-surface--background"],
	},
	chosenPanel: { backgroundColor: tokens["color-green--lightest"] },
	texts: {
		flex: 1,
		justifyContent: "center",
		gap: tokens["space-smaller"],
		padding: tokens["space-base"],
	},
	item: { flexDirection: "row", gap: tokens["space-small"] },
	itemText: { flex: 1 },
}));
