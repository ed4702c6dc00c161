import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import type { AiReceptionistSessionStatusType } from "@/graphql/enums";
import {
	buildThemedStyles,
	Icon,
	PressableRow,
	type StatusType,
	Typography,
	useTessalineTheme,
} from "@/tessaline";
import { SESSION_STATUS_COLORS, STATUS_FILTER_OPTIONS } from "../../sessionDetails";

interface StatusFilterChipsProps {
	selectedStatus?: AiReceptionistSessionStatusType;
	/** Undefined shows all. */
	onStatusChange: (status?: AiReceptionistSessionStatusType) => void;
}

export function StatusFilterChips({ selectedStatus, onStatusChange }: StatusFilterChipsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.bar}>
			<ScrollView
				horizontal
				showsHorizontalScrollIndicator={false}
				contentContainerStyle={styles.chips}
			>
				{STATUS_FILTER_OPTIONS.map(({ status, label }) => {
					const isActive = status === selectedStatus;
					return (
						<StatusChip
							key={status}
							label={formatMessage(label)}
							status={SESSION_STATUS_COLORS[status]}
							isActive={isActive}
							onPress={() => onStatusChange(isActive ? undefined : status)}
						/>
					);
				})}
			</ScrollView>
			<ScheduleShadow />
		</View>
	);
}

interface StatusChipProps {
	label: string;
	status: StatusType;
	isActive: boolean;
	onPress: () => void;
}

const touchMargins = { top: 8, bottom: 8, left: 4, right: 4 };

function StatusChip({ label, status, isActive, onPress }: StatusChipProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityLabel={label}
			accessibilityState={{ selected: isActive, checked: isActive }}
			hitSlop={touchMargins}
			style={[styles.chip, isActive && styles.active]}
			onPress={onPress}
		>
			<View style={[styles.mark, { backgroundColor: tokens[`color-${status}`] }]} />
			<Typography
				color="base"
				fontWeight="medium"
				maxLines="single"
				reverseTheme={isActive}
				selectable={false}
			>
				{label}
			</Typography>
			{isActive ? <Icon name="remove" size="small" customColor={tokens["color-surface"]} /> : null}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: { paddingVertical: tokens["space-small"], backgroundColor: tokens["color-surface"] },
	chips: { gap: tokens["space-small"], paddingHorizontal: tokens["space-base"] },
	chip: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		minHeight: tokens["space-larger"] + tokens["space-small"],
		paddingHorizontal: tokens["space-slim"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-interactive--background"],
	},
	active: { backgroundColor: tokens["color-surface--reverse"] },
	mark: { width: 12, height: 12, borderRadius: 3 },
}));
