import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { VisitStatusTypeEnum } from "@/graphql/enums";
import { buildThemedStyles, Chip } from "@/tessaline";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { labels, names } from "./messages";

/** The value for all visits. */
export const ALL_VISITS_STATUS = "ALL";

/** The order of the options: due and completed visits come before upcoming ones. */
export const ORDERED_VISIT_STATUSES = [
	ALL_VISITS_STATUS,
	VisitStatusTypeEnum.TODAY,
	VisitStatusTypeEnum.LATE,
	VisitStatusTypeEnum.COMPLETED,
	VisitStatusTypeEnum.UPCOMING,
] as const;

interface VisitStatusChipsProps extends Pick<LoadAndErrorProps, "loading" | "error"> {
	/** Starts with `ALL_VISITS_STATUS`. With fewer than two others, there is nothing to choose. */
	statusList?: readonly string[];
	selectedStatus: string;
	setSelectedStatus: (status: string) => void;
}

/** Filters a list of visits by status. */
export function VisitStatusChips({
	statusList = [],
	selectedStatus,
	setSelectedStatus,
	...loadState
}: VisitStatusChipsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const getLabel = (status: string): string => {
		const label = labels[status];
		if (label) return formatMessage(label);
		// The service may know a status that this app doesn't.
		return getStatusLabel(status, formatMessage)?.statusLabel ?? status;
	};
	return (
		<>
			{statusList.length >= 3 ? (
				<ScrollView
					horizontal
					showsHorizontalScrollIndicator={false}
					style={styles.row}
					contentContainerStyle={styles.chips}
				>
					{statusList.map((status) => {
						const accessibilityLabel = names[status];
						return (
							<Chip
								key={`visitStatusSelectChip-${status}`}
								label={getLabel(status)}
								accessibilityLabel={accessibilityLabel && formatMessage(accessibilityLabel)}
								isActive={status === selectedStatus}
								inactiveBackgroundColor="surface"
								onPress={() => setSelectedStatus(status)}
							/>
						);
					})}
				</ScrollView>
			) : null}
			<LoadAndError {...loadState} />
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexGrow: 0 },
	chips: {
		paddingHorizontal: tokens["space-base"] - tokens["space-smaller"],
		paddingBottom: tokens["space-small"],
	},
}));
