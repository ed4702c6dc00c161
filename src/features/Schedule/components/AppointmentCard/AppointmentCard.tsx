import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { StackedTextIcon } from "@/components/StackedTextIcon";
import {
	type AppointmentDetails,
	getSecondaryStringProps,
	getSecondaryValue,
} from "@/modules/AppointmentMap";
import {
	buildThemedStyles,
	Icon,
	PressableRow,
	Typography,
	type TypographyProps,
} from "@/tessaline";
import { DirectionsIcon } from "./DirectionsIcon";
import { coLocatedDescription, messages } from "./messages";

/** The card's height is fixed, and its texts aren't scaled, so that it never covers more of the map. */
export const CARD_HEIGHT = 116;

interface Props {
	details: AppointmentDetails;
	onPress: (details: AppointmentDetails) => void;
}

/** An appointment on the map: title, client, address and directions. */
export const AppointmentCard = memo(function AppointmentCard({ details, onPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { title, isComplete, initialsOfAssignees, description, secondaryDescription } = details;
	const [firstInitials = "", ...otherInitials] = initialsOfAssignees;
	const secondInitials = otherInitials.length
		? getSecondaryStringProps(getSecondaryValue(initialsOfAssignees)).secondaryString
		: undefined;
	const { name, address } = details.location ?? {};
	const [currentIndex = 1, totalCount = 1] = details.coLocatedAppointmentIndex;
	const isLocationShared = currentIndex !== 1 || totalCount !== 1;
	const positionText = isLocationShared
		? formatMessage(coLocatedDescription, {
				currentIndex: String(currentIndex),
				totalCount: String(totalCount),
			})
		: "";
	const placeText = [name, address?.street].filter(Boolean).join(" • ");
	return (
		<View style={styles.card}>
			<PressableRow
				testID="AppointmentCard"
				accessibilityHint={formatMessage(messages.cardOnPressHint)}
				style={styles.area}
				onPress={() => onPress(details)}
			>
				<View style={styles.head}>
					{isComplete ? (
						<View collapsable={false} accessibilityLabel={formatMessage(messages.completed)}>
							<Icon name="checkmark" color="green" />
						</View>
					) : null}
					<View style={styles.text}>
						<CardText size="large" fontWeight="bold" color="heading">
							{title ?? ""}
						</CardText>
					</View>
					<StackedTextIcon firstText={firstInitials} secondText={secondInitials} />
				</View>
				<CardText color="textSecondary">
					{[description, secondaryDescription].filter(Boolean).join(", ")}
				</CardText>
				<View style={styles.location}>
					{isLocationShared ? <Icon name="address" size="small" /> : null}
					<View style={styles.text}>
						<CardText color="text">{positionText + placeText}</CardText>
					</View>
				</View>
			</PressableRow>
			{/* Beside the pressable area, not inside it, so that each is a button of its own. */}
			{address ? (
				<View style={styles.directions}>
					<DirectionsIcon address={address} />
				</View>
			) : null}
		</View>
	);
});

const CardText = (props: Pick<TypographyProps, "size" | "fontWeight" | "color" | "children">) => (
	<Typography
		size="small"
		maxLines="single"
		allowFontScaling={false}
		selectable={false}
		{...props}
	/>
);

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		height: CARD_HEIGHT,
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-base"],
	},
	area: {
		flex: 1,
		justifyContent: "center",
		gap: tokens["space-smaller"],
		paddingHorizontal: tokens["space-base"],
		borderRadius: tokens["radius-large"],
	},
	head: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		minHeight: 32,
		paddingRight: 40,
	},
	text: { flex: 1 },
	location: { flexDirection: "row", alignItems: "center", gap: tokens["space-smallest"] },
	directions: { position: "absolute", top: 8, right: tokens["space-small"] },
}));
