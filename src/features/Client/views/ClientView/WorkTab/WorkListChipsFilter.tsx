import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Chip, type ColorName } from "@/tessaline";
import { messages } from "./messages";

export type WorkChip = "all" | "request" | "quote" | "job" | "invoice";

const workChips: { chip: Exclude<WorkChip, "all">; rule: RuleName; accent: ColorName }[] = [
	{ chip: "request", rule: "viewRequests", accent: "request" },
	{ chip: "quote", rule: "viewQuotes", accent: "quote" },
	{ chip: "job", rule: "viewJobs", accent: "job" },
	{ chip: "invoice", rule: "viewInvoices", accent: "greyBlue" },
];

/** Whether the user may see work of this type, such as "Invoice". */
export const canSeeWorkOfType = (type: string, can: (right: RuleName) => boolean): boolean =>
	workChips.some(({ chip, rule }) => chip === type.toLowerCase() && can(rule));

interface WorkListChipsFilterProps {
	/** The selected one. */
	chip: WorkChip;
	setChip: (chip: WorkChip) => void;
}

/** Filters a client's work by type. */
export function WorkListChipsFilter({ chip, setChip }: WorkListChipsFilterProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	return (
		<ScrollView
			horizontal
			showsHorizontalScrollIndicator={false}
			contentContainerStyle={styles.chips}
		>
			<Chip
				label={formatMessage(messages.all)}
				isActive={chip === "all"}
				inactiveBackgroundColor="surface"
				onPress={() => setChip("all")}
			/>
			{workChips
				.filter(({ rule }) => can(rule))
				.map(({ chip: workType, accent }) => (
					<Chip
						key={workType}
						label={formatMessage(messages[workType])}
						accent={accent}
						icon={workType}
						isActive={chip === workType}
						inactiveBackgroundColor="surface"
						onPress={() => setChip(workType)}
					/>
				))}
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	chips: {
		paddingTop: tokens["space-small"],
		paddingHorizontal: tokens["space-base"] - tokens["space-smaller"],
	},
}));
