import { Fragment, type Ref } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { ListItem } from "@/components/List";
import { VisitCreateOriginEnum } from "@/graphql/enums";
import { JOB_VIEW_VISIT_LIST_ROUTE, open, VISIT_CREATE_ROUTE } from "@/navigation/routes";
import { ActionItem, buildThemedStyles, Card, Divider } from "@/tessaline";
import { useJobPermissions } from "../../hooks";
import {
	type JobVisit,
	useConvertVisitsToListItems,
} from "../../hooks/useConvertVisitsToListItems";
import { messages } from "./messages";

interface VisitsCardProps {
	visits: readonly JobVisit[];
	jobId: string;
	visitCardRef?: Ref<ViewInstance>;
}

const MAX_VISIBLE_VISITS = 5;

/** The most relevant visits, and a button to list all of them. */
export function VisitsCard({ visits, jobId, visitCardRef }: VisitsCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canCreateVisits } = useJobPermissions();
	const rows = useConvertVisitsToListItems(visits.slice(0, MAX_VISIBLE_VISITS));
	const hasMore = visits.length > MAX_VISIBLE_VISITS;
	const openVisitForm = () =>
		open(VISIT_CREATE_ROUTE, { jobId, origin: VisitCreateOriginEnum.VISITS_CARD });
	return (
		<View
			ref={visitCardRef}
			// Android would flatten a view that only groups others, and its position couldn't be measured.
			collapsable={false}
			style={styles.card}
			accessibilityLabel={formatMessage(messages.visitsCardA11YLabel)}
			importantForAccessibility="no"
		>
			<Card>
				<ActionItem
					title={formatMessage(messages.visitsCardTitleLabel)}
					actionIcon="plus2"
					onPress={canCreateVisits ? openVisitForm : undefined}
				/>
				{rows.length > 0 ? (
					<View style={[styles.rows, hasMore && styles.borderBelow]}>
						{rows.map((row, index) => (
							<Fragment key={row.id}>
								{index > 0 ? (
									<View style={styles.divider}>
										<Divider />
									</View>
								) : null}
								<ListItem {...row} />
							</Fragment>
						))}
					</View>
				) : null}
				{hasMore ? (
					<ActionItem
						title={formatMessage(messages.visitsViewAllButtonLabel)}
						onPress={() => open(JOB_VIEW_VISIT_LIST_ROUTE, { jobId })}
					/>
				) : null}
			</Card>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: { width: "100%" },
	rows: { marginTop: -tokens["space-small"], paddingBottom: tokens["space-small"] },
	/** The separator is as wide as the texts. */
	divider: { paddingHorizontal: tokens["space-base"] },
	borderBelow: {
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
}));
