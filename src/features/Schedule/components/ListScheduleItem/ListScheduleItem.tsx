import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { type LayoutChangeEvent, View } from "react-native";
import type { ScheduleTimeSheetEntryFragment } from "@/graphql/documents/schedule.generated";
import {
	buildThemedStyles,
	Icon,
	type IconName,
	PressableRow,
	Typography,
	useTessalineTheme,
} from "@/tessaline";
import { useTimeText } from "../../hooks/useTimeText";
import { KIND_COLORS } from "../../utils/constants";
import { computePrimaryTitle, getAddressLine } from "../../utils/titles";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { messages as listMessages } from "../../views/ListView/messages";
import { ACTIVE_TIMER_WIDTH, ListActiveTimer } from "./ListActiveTimer";
import { messages } from "./messages";

interface Props {
	item: ScheduledItem;
	/** The signed-in user's running time entry, if it is for this visit. */
	timer?: Pick<ScheduleTimeSheetEntryFragment, "visitDurationTotal" | "startAt">;
	icon?: IconName;
	onPress: (item: ScheduledItem) => void;
}

/** An appointment as a card. */
export const ListScheduleItem = memo(function ListScheduleItem({
	item,
	timer,
	icon,
	onPress,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	// In a narrow column the timer keeps a line of its own, so that it doesn't jump.
	const [isTimerInline, setIsTimerInline] = useState(true);
	const handleContentLayout = ({ nativeEvent }: LayoutChangeEvent) => {
		const { width } = nativeEvent.layout;
		// Browsers measure a hidden list as 0 wide.
		if (width > 0 && ACTIVE_TIMER_WIDTH / width >= 0.33) setIsTimerInline(false);
	};

	const { isComplete, clientName, property, instructions, typename } = item;
	const title = computePrimaryTitle(item) ?? formatMessage(messages.DefaultTitle);
	const timeText = useTimeText(item);
	const activeTimer = timer ? (
		<ListActiveTimer
			visitDurationTotal={timer.visitDurationTotal}
			startAt={timer.startAt}
			variant={isComplete ? "completed" : undefined}
		/>
	) : null;
	const textProps = {
		size: "small",
		lineHeight: "tight",
		strikeThrough: isComplete,
		allowFontScaling: false,
		selectable: false,
	} as const;
	const detailProps = { ...textProps, color: "textSecondary" } as const;

	return (
		<PressableRow
			style={[styles.card, isComplete ? styles.complete : styles.open]}
			onPress={() => onPress(item)}
		>
			<View
				accessibilityHint={typename}
				style={[
					styles.strip,
					{ backgroundColor: tokens[isComplete ? "color-greyBlue--dark" : KIND_COLORS[typename]] },
				]}
			/>
			<View style={styles.content} onLayout={handleContentLayout}>
				<View style={styles.titleRow}>
					<View style={styles.title}>
						<Typography {...textProps} size="default" fontWeight="bold" color="heading">
							{icon ? (
								<>
									<Icon name={icon} size="small" color="text" />
									{"\u00a0"}
								</>
							) : null}
							{title}
						</Typography>
					</View>
					{isTimerInline ? activeTimer : null}
					{isComplete && !timer ? (
						<View
							collapsable={false}
							accessibilityLabel={formatMessage(listMessages.completedLabel)}
						>
							<Icon name="checkmark" size="small" color="text" />
						</View>
					) : null}
				</View>
				{isTimerInline ? null : activeTimer}
				{clientName && clientName !== title ? (
					<Typography {...detailProps} testID="clientNameText">
						{clientName}
					</Typography>
				) : null}
				<Typography {...detailProps}>{timeText}</Typography>
				{property?.address ? (
					<Typography {...detailProps} maxLines="small" testID="Property address">
						{getAddressLine(item)}
					</Typography>
				) : null}
				{instructions ? (
					<Typography {...detailProps} maxLines="small" testID="Instructions">
						{instructions}
					</Typography>
				) : null}
			</View>
		</PressableRow>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	card: { flexDirection: "row", marginHorizontal: tokens["space-small"], overflow: "hidden" },
	open: {
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-low"],
	},
	complete: {
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-disabled--secondary"],
	},
	strip: { width: 8 },
	content: { flex: 1, padding: tokens["space-slim"], gap: tokens["space-smallest"] },
	titleRow: { flexDirection: "row", alignItems: "flex-start", gap: tokens["space-smaller"] },
	title: { flex: 1 },
}));
