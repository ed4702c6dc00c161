import { View } from "react-native";
import {
	buildThemedStyles,
	Icon,
	type IconName,
	PressableRow,
	Typography,
	useTessalineTheme,
} from "@/tessaline";
import { KIND_COLORS } from "../../utils/constants";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { AnytimeContentCard } from "./AnytimeContentCard";

interface ScheduleItemProps {
	variant: ScheduledItem["typename"];
	textContent: { title: string; secondary?: string; tertiary?: string };
	/** On that day, but without a time. */
	anytime: boolean;
	isExpanded: boolean;
	isComplete: boolean;
	hasCompletedCheckmark?: boolean;
	compactLayout?: boolean;
	/** Too narrow for sentences: each word has a line of its own, cut off at the block's edge. */
	isNarrow?: boolean;
	/** Shown before the title. */
	icon?: IconName;
	accessibilityLabel?: string;
	onPress: () => void;
}

/** The coloured block of an appointment; its container sets the height. */
export function ScheduleItem({
	variant,
	textContent,
	anytime,
	isExpanded,
	isComplete,
	hasCompletedCheckmark = true,
	compactLayout = false,
	isNarrow = false,
	icon,
	accessibilityLabel,
	onPress,
}: ScheduleItemProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const isReverseTheme = !isComplete && variant !== "event";
	const backgroundColor = isComplete
		? tokens["color-disabled--secondary"]
		: tokens[KIND_COLORS[variant]];
	const renderContent = () => {
		if (anytime)
			return (
				<AnytimeContentCard
					textContent={textContent}
					isComplete={isComplete}
					isReverseTheme={isReverseTheme}
					expanded={isExpanded}
					hasCompletedCheckmark={hasCompletedCheckmark}
					compactLayout={compactLayout}
				/>
			);
		const titles = (
			<Titles
				{...textContent}
				icon={icon}
				isComplete={isComplete}
				isReverseTheme={isReverseTheme}
				compactLayout={compactLayout}
				isNarrow={isNarrow}
			/>
		);
		if (!isComplete || !hasCompletedCheckmark) return titles;
		return (
			<View style={styles.row}>
				<View style={styles.texts}>{titles}</View>
				<Icon name="checkmark" color="text" size="small" />
			</View>
		);
	};
	return (
		<PressableRow
			testID="scheduleItem"
			accessibilityLabel={accessibilityLabel}
			onPress={onPress}
			style={[
				styles.block,
				compactLayout && styles.compact,
				!anytime && styles.timed,
				isNarrow && styles.narrow,
				{ backgroundColor },
			]}
		>
			{renderContent()}
		</PressableRow>
	);
}

interface TitlesProps
	extends Pick<ScheduleItemProps, "icon" | "isComplete" | "compactLayout" | "isNarrow"> {
	title: string;
	secondary?: string;
	tertiary?: string;
	isReverseTheme: boolean;
}

const toLinePerWord = (text: string) => text.trim().split(/\s+/).join("\n");

/** One continuous text: what doesn't fit is cut off at the block's lower edge. */
function Titles({
	title,
	secondary,
	tertiary,
	icon,
	isComplete,
	isReverseTheme,
	compactLayout,
	isNarrow,
}: TitlesProps) {
	const styles = useStyles();
	const textProps = {
		size: compactLayout ? "smaller" : "small",
		lineHeight: "tight",
		reverseTheme: isReverseTheme,
		strikeThrough: isComplete,
		allowFontScaling: false,
		selectable: false,
	} as const;
	if (isNarrow)
		return (
			<View style={styles.words}>
				<Typography {...textProps} color="text">
					<Typography {...textProps} color="heading" fontWeight="bold">
						{toLinePerWord(title)}
					</Typography>
					{secondary ? `\n${toLinePerWord(secondary)}` : null}
				</Typography>
			</View>
		);
	const secondaryTexts = [secondary, tertiary].filter(Boolean);
	return (
		<Typography {...textProps} color="text">
			{icon ? (
				<>
					<View style={styles.icon}>
						<Icon name={icon} size="small" color={isComplete ? "text" : "textReverse"} />
					</View>
					{"\u00a0"}
				</>
			) : null}
			<Typography {...textProps} color="heading" fontWeight="bold">
				{title}
			</Typography>
			{secondaryTexts.map((line) => ` • ${line}`).join("")}
		</Typography>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	block: {
		overflow: "hidden",
		paddingTop: tokens["space-smallest"],
		paddingHorizontal: tokens["space-small"],
		borderRadius: tokens["radius-small"],
	},
	compact: { paddingHorizontal: 3 },
	timed: { height: "100%" },
	narrow: { paddingHorizontal: 2 },
	/** Wide enough that no word breaks; the block cuts off the rest. */
	words: { width: 400 },
	row: { flexDirection: "row" },
	texts: { flex: 1 },
	icon: {
		width: tokens["space-base"],
		height: tokens["space-base"],
		marginRight: tokens["space-smaller"],
		marginBottom: -3,
	},
}));
